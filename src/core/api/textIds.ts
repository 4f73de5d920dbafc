import { isRecord } from './contents';

/** The name of an id or of a list of them. */
const isIdName = (name: string) => /(^|_)ids?$|Ids?$/.test(name);

// 0 stands for nobody.
const textId = (value: unknown) => (typeof value === 'number' && value !== 0 ? String(value) : value);

/**
 * Makes texts of the ids that a reply holds as numbers, since ids are compared with others that came as texts.
 * Those of a question's options stay: they are numbers, and are counted. The reply itself is changed: of a long list,
 * copies would be felt.
 */
export function withTextIds<Reply>(reply: Reply): Reply {
  if (Array.isArray(reply)) for (const entry of reply) withTextIds(entry);
  else if (isRecord(reply)) {
    for (const [name, value] of Object.entries(reply)) {
      if (name === 'options') continue;
      if (typeof value === 'number' && isIdName(name)) Reflect.set(reply, name, textId(value));
      else if (Array.isArray(value) && isIdName(name)) Reflect.set(reply, name, value.map(textId));
      withTextIds(value);
    }
  }
  return reply;
}
