import { replaceEqualDeep } from '@tanstack/react-query';

/** Whether two records or lists hold the same, also where they are different objects. */
export const isSame = <Value>(one: Value, other: Value) => replaceEqualDeep(one, other) === one;
