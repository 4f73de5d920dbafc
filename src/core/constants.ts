export const userEnum = {
  INSTITUTE: 'INSTITUTE',
  CANDIDATE: 'CANDIDATE',
  INDIVIDUAL: 'INDIVIDUAL',
  FACULTY: 'FACULTY',
  ADMIN: 'ADMIN',
} as const;
export type UserKind = keyof typeof userEnum;

/** A foldable that gets the large-screen numbers of most screens. */
export const SAMSUNG_GALAXY_Z_FLIP = 'SM-F926B';
