import { isRecord } from './contents';

/** The name of an id or of a list of them. */
const isIdName = (name: string) => /(^|_)ids?$|Ids?$/.test(name);

function textId(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(textId);
  // 0 stands for nobody.
  return typeof value === 'number' && value !== 0 ? String(value) : value;
}

/**
 * Makes texts of the ids that a reply holds as numbers, since ids are compared with others that came as texts.
 * Those of a question's options stay: they are numbers, and are counted.
 */
export function withTextIds(reply: unknown): unknown {
  if (Array.isArray(reply)) return reply.map(withTextIds);
  if (!isRecord(reply)) return reply;
  return Object.fromEntries(
    Object.entries(reply).map(([name, value]) => {
      if (name === 'options') return [name, value];
      return [name, withTextIds(isIdName(name) ? textId(value) : value)];
    }),
  );
}
