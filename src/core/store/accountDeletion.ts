import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Whether the account may still act: "idle" until asked, false while a requested deletion runs. */
type AccountDeletionState = { value: 'idle' | boolean; remainingTime: number | null };

const slice = createSlice({
  name: 'status',
  initialState: { value: 'idle', remainingTime: null } as AccountDeletionState,
  reducers: {
    setStatus(state, { payload }: PayloadAction<AccountDeletionState['value']>) {
      state.value = payload;
    },
    setRemainingTime(state, { payload }: PayloadAction<number | null>) {
      state.remainingTime = payload;
    },
  },
  selectors: {
    selectStatus: (state) => state.value,
    selectRemainingTime: (state) => state.remainingTime,
  },
});

export const { setStatus, setRemainingTime } = slice.actions;
export const { selectStatus, selectRemainingTime } = slice.selectors;
export const accountDeletionReducer = slice.reducer;
