/** Reads what a request's record holds, whatever was sent. */
export const recordIn = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? { ...value } : {};

export const recordsIn = (value: unknown) => (Array.isArray(value) ? value.map(recordIn) : []);

export const textsIn = (value: unknown) =>
  Array.isArray(value) ? value.filter((each): each is string => typeof each === 'string') : [];

export const textIn = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** 0 where there is none. Marks come as they were typed. */
export const numberIn = (value: unknown) => {
  const number = typeof value === 'string' || typeof value === 'number' ? Number(value) : 0;
  return Number.isFinite(number) ? number : 0;
};
