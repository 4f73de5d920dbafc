import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { readList, readOptions } from '@/core/api/contents';
import type { Attachment } from '@/core/records/attachments';

/** A question about an article, suggested for an assessment. */
export type SuggestedQuestion = {
  /** Of the article. */
  id: string;
  question: string;
  options: string[];
  /** Counts from 1. */
  correctOption?: number;
  /** Explains the answer. */
  comment?: string;
  category?: string;
  /** Epoch milliseconds, at times as text. */
  createTime?: number | string;
  attachment?: Attachment;
};

/** Replies name the id `_id`. */
export const readSuggestions = (contents: unknown): SuggestedQuestion[] =>
  readList<SuggestedQuestion & { _id?: string }>(contents, ({ _id, id, question }) => (_id ?? id) && question, [
    'options',
    'attachment',
  ]).map(({ _id, id, options, ...item }) => ({
    ...item,
    id: _id ?? id,
    options: readOptions(options),
  }));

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
