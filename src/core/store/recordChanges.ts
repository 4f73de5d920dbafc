import { createAction, type Reducer } from '@reduxjs/toolkit';
import { isRecord } from '@/core/api/contents';

/** The names under which the records of each kind carry their id. */
const idFields = { article: ['_id', 'articleId'] } as const;

export type RecordKind = keyof typeof idFields;

export type RecordChange = {
  kind: RecordKind;
  id: string;
  /** The new fields, worked out from the record as it is. */
  change: (record: Record<string, unknown>) => object;
};

/** Changes a record at whatever depth the data hold it; data without it stay the same object. */
export function withChange<Data>(data: Data, recordChange: RecordChange): Data {
  const { kind, id, change } = recordChange;
  if (Array.isArray(data)) {
    const entries = data.map((entry) => withChange(entry, recordChange));
    return entries.some((entry, index) => entry !== data[index]) ? (entries as Data) : data;
  }
  if (!isRecord(data)) return data;
  const record = data as Record<string, unknown>;
  if (idFields[kind].some((field) => record[field] === id)) return { ...data, ...change(record) };
  const changed = Object.entries(record).flatMap(([name, value]) => {
    const next = withChange(value, recordChange);
    return next === value ? [] : [[name, next] as const];
  });
  return changed.length > 0 ? { ...data, ...Object.fromEntries(changed) } : data;
}

export const recordChanged = createAction<RecordChange>('store/recordChanged');

/** Every slice shows a changed record. */
export function withRecordChanges<State>(reducer: Reducer<State>): Reducer<State> {
  return (state, action) =>
    recordChanged.match(action) && state !== undefined ? withChange(state, action.payload) : reducer(state, action);
}
