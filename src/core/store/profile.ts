import { createAction, createReducer } from '@reduxjs/toolkit';
import type { CustomUrlProfile } from '@/core/records/profiles';

/** Puts the acting user's profile, which the caller has looked up, into the store. */
export const fetchUserCustomUrlData = createAction<CustomUrlProfile | null | undefined>(
  'FETCH_USER_CUSTOMURL_DATA_SUCCESS',
);
export const clearUserData = createAction('CLEAR_CUSTOMURL_DATA');
/** Keeps the record of the legacy account backend. */
export const login = createAction<LegacyAccount>('LOGIN');

export type LegacyAccount = { id?: string; name?: string; email?: string; profileImage?: string };

export const userDataReducer = createReducer<{ data: CustomUrlProfile | null }>({ data: null }, (builder) =>
  builder
    .addCase(fetchUserCustomUrlData, (_, { payload }) => ({ data: payload ?? null }))
    .addCase(clearUserData, () => ({ data: null })),
);

export const authReducer = createReducer<{ userData: LegacyAccount }>({ userData: {} }, (builder) =>
  builder.addCase(login, (_, { payload }) => ({ userData: payload })),
);
