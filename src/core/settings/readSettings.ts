const text = (value: string) => value;

function switchValue(value: string) {
  if (value !== 'true' && value !== 'false') throw new Error('has to be "true" or "false"');
  return value === 'true';
}

function sixteenCharacters(value: string) {
  if (!/^[\x20-\x7e]{16}$/.test(value)) throw new Error('has to be 16 ASCII characters');
  return value;
}

function address(value: string) {
  if (!/^https?:\/\/[^\s/]+/.test(value)) throw new Error('has to be an address that begins with http:// or https://');
  return value;
}

function backendAddress(value: string) {
  if (value.endsWith('/')) throw new Error('has to be an address without a closing slash');
  return address(value);
}

function pageBase(value: string) {
  if (!value.endsWith('/')) throw new Error('has to be an address with a closing slash');
  return address(value);
}

function email(value: string) {
  if (!/^[^\s@]+@[^\s@]+$/.test(value)) throw new Error('has to be an e-mail address');
  return value;
}

function phone(value: string) {
  if (!/^\+?[\d ()-]+$/.test(value)) throw new Error('has to be a phone number');
  return value;
}

const list = (value: string) => value.split(',').map((item) => item.trim());

const readers = {
  API_AUTH_URL: backendAddress,
  API_URL: backendAddress,
  ENV_TYPE: text,
  DECRYPTION_REQUIRED: switchValue,
  SECRET_KEY: sixteenCharacters,
  SECRET_IV: sixteenCharacters,
  WEB_APP_BASE_URL: pageBase,
  WEB_BASE_URL: pageBase,
  WEB_STORE_BASE_URL: pageBase,
  IMAGE_BASE_URL: pageBase,
  GROUP_WEB_APP_BASE_URL: pageBase,
  GROUP_WEB_BASE_URL: pageBase,
  PLAYSTORE_URL: address,
  APPSTORE_URL: address,
  SUPPORT_EMAIL: email,
  SUPPORT_PHONE: phone,
  FLAG_BASE_URL: pageBase,
  LAYOUT_PREVIEW_BASE_URL: pageBase,
  RECENT_SEARCH_URL: address,
  FALLBACK_CLIP_URL: address,
  PROMPT_CLIP_URL: address,
  BLOCKED_HOSTS: list,
};

/** Without it the feature that it serves stays quiet. */
const mayBeMissing = ['RECENT_SEARCH_URL'];

export type SettingName = keyof typeof readers;
export type Settings = { readonly [Name in SettingName]: ReturnType<(typeof readers)[Name]> };

/** Reads and checks every setting; the first one that is missing or malformed is named in the error. */
export function readSettings(values: { [Name in SettingName]: string | undefined }): Settings {
  const entries = Object.entries(readers).map(([name, read]) => {
    const value = values[name as SettingName];
    if (!value && mayBeMissing.includes(name)) return [name, ''];
    if (!value) throw new Error(`The setting EXPO_PUBLIC_${name} is missing.`);
    try {
      return [name, read(value)];
    } catch (problem) {
      throw new Error(`The setting EXPO_PUBLIC_${name} ${(problem as Error).message}.`);
    }
  });
  return Object.fromEntries(entries) as Settings;
}
