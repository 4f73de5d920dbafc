import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SuggestedQuestion } from '@/core/records/questions';

const initialState: { items: SuggestedQuestion[] } = { items: [] };

/** The suggestions that the questions of a news-based assessment were picked from. */
const slice = createSlice({
  name: 'newsAssQuestions',
  initialState,
  reducers: {
    setNewsList(state, { payload }: PayloadAction<SuggestedQuestion[]>) {
      state.items = payload;
    },
    resetNewsList: () => initialState,
  },
  selectors: {
    selectItems: (state) => state.items,
  },
});

export const { setNewsList, resetNewsList } = slice.actions;
export const { selectItems } = slice.selectors;
export const newsAssQuestionsReducer = slice.reducer;
