import { createAction, createReducer } from '@reduxjs/toolkit';

export const setClasses = createAction<string[]>('SET_CLASSES');
export const setFacultyId = createAction<string>('SET_FACULTY_ID');
export const resetSelections = createAction('RESET_SELECTIONS');

const initial = { classes: [] as string[], facultyId: 'ALL' };

/** The class and faculty filter of the question-bank practice. */
export const selectionReducer = createReducer(initial, (builder) =>
  builder
    .addCase(setClasses, (state, { payload }) => {
      state.classes = payload;
    })
    .addCase(setFacultyId, (state, { payload }) => {
      state.facultyId = payload;
    })
    .addCase(resetSelections, () => initial),
);
