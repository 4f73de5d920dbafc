import { isRecord } from './contents';

/** The name of an id or of a list of them. */
const isIdName = (name: string) => /(^|_)ids?$|Ids?$/.test(name);

// 0 stands for nobody.
const isNumericId = (value: unknown) => typeof value === 'number' && value !== 0;

/**
 * Makes texts of the ids that a reply holds as numbers, since ids are compared with others that came as texts.
 * Those of a question's options stay: they are numbers, and are counted. A long list makes copies felt, so the reply itself
 * is changed.
 */
export function withTextIds<Reply>(reply: Reply): Reply {
  if (Array.isArray(reply)) reply.forEach(withTextIds);
  else if (isRecord(reply)) {
    for (const [name, value] of Object.entries(reply)) {
      if (name === 'options') continue;
      if (isNumericId(value) && isIdName(name)) Reflect.set(reply, name, String(value));
      else if (Array.isArray(value) && value.some(isNumericId) && isIdName(name))
        Reflect.set(
          reply,
          name,
          value.map((each) => (isNumericId(each) ? String(each) : each)),
        );
      else withTextIds(value);
    }
  }
  return reply;
}
