import { settings } from '@/core/settings';

export type AddressValue = string | number | boolean | null | undefined | readonly (string | number)[];

type Places<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}` ? Name | Places<Rest> : never;

/**
 * What a path becomes: an address text when it has no places, a builder of one otherwise.
 * "{1}" and "{2}" take plain arguments, any other name a field of the builder's record.
 */
export type Endpoint<Path extends string> = [Places<Path>] extends [never]
  ? string
  : '2' extends Places<Path>
    ? (first: AddressValue, second: AddressValue) => string
    : '1' extends Places<Path>
      ? (value: AddressValue) => string
      : (values: { readonly [Name in Places<Path>]: AddressValue }) => string;

/** The backend reads a value that was not given as the word "undefined" or "null"; no parameter is dropped. */
function encodeValue(value: AddressValue): string {
  // Half an emoji, left by a cut text, cannot be encoded.
  const text = String(value).replace(/\p{Surrogate}/gu, '\ufffd');
  // Between the entries of a list the backend looks for the comma itself.
  return encodeURIComponent(text).replaceAll('%2C', ',');
}

function endpointsOf(base: string) {
  return <const Path extends string>(path: Path) => {
    const address = base + path;
    if (!path.includes('{')) return address as Endpoint<Path>;
    const build = (...values: unknown[]) => {
      const fields = Object(values[0]) as Record<string, AddressValue>;
      return address.replace(/\{(\w+)\}/g, (_, name: string) =>
        encodeValue(/^\d$/.test(name) ? (values[Number(name) - 1] as AddressValue) : fields[name]),
      );
    };
    return build as Endpoint<Path>;
  };
}

export const ML_URL = `${settings.API_AUTH_URL}/recommend`;

/** Main backend. */
export const main = endpointsOf(settings.API_AUTH_URL);
/** Recommendation service. */
export const recommend = endpointsOf(ML_URL);
/** Legacy account backend. */
export const legacy = endpointsOf(settings.API_URL);
