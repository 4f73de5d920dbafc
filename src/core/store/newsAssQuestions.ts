import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { NewsArticle } from './records';

const initialState: { items: NewsArticle[] } = { items: [] };

/** The articles picked for a news-based assessment. */
const slice = createSlice({
  name: 'newsAssQuestions',
  initialState,
  reducers: {
    setNewsList(state, { payload }: PayloadAction<NewsArticle[]>) {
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
