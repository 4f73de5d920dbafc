import { TIME_LIMIT } from '@/core/constants';
import { articleId, type NewsArticle } from '@/core/records/articles';
import type { Forum } from '@/core/records/forums';
import type { Comment, Post } from '@/core/records/posts';
import type { Project } from '@/core/records/projects';
import type { ReportedEntity } from '@/core/records/reports';
import { isRecord } from './contents';

/** The records that `changeRecord` can change. */
export type RecordKinds = {
  article: NewsArticle;
  post: Post;
  forum: Forum;
  project: Project;
  comment: Comment;
  report: ReportedEntity;
};
export type RecordKind = keyof RecordKinds;

/**
 * The id of a record of each kind; none for records of other kinds that only mention it, as a comment its post.
 * Replies are changed as they come: those name a forum or project by its fields alone.
 */
const idOf: { [Kind in RecordKind]: (record: Partial<RecordKinds[Kind]>) => string | undefined } = {
  article: articleId,
  post: ({ id, entityType, postType }) => (entityType === 'POST' || postType !== undefined ? id : undefined),
  forum: ({ id, entityType, userName, communityCategory }) =>
    entityType === 'FORUM' || (userName !== undefined && communityCategory !== undefined) ? id : undefined,
  project: ({ id, projectId }) => (projectId === undefined ? undefined : id || projectId),
  comment: ({ id, userComment }) => (userComment === undefined ? undefined : id),
  report: ({ entityId, reportCount }) => (reportCount === undefined ? undefined : entityId),
};

export type RecordChange = {
  kind: RecordKind;
  id: string;
  /** Without them it is gone. */
  fields?: object;
  /** What the first changed copy held before. */
  formerly?: object;
};

/** What each changed copy held before each of its changes. */
const former = new WeakMap<object, Map<RecordChange, object>>();

function apply(change: RecordChange, record: object) {
  if (!change.fields) return undefined;
  const replaced = Object.fromEntries(Object.keys(change.fields).map((name) => [name, Reflect.get(record, name)]));
  const changed = { ...record, ...change.fields };
  former.set(changed, new Map(former.get(record)).set(change, replaced));
  change.formerly ??= replaced;
  return changed;
}

/** The changes under way, and those that were done a short time ago, in the order in which they were made. */
let recent: { change: RecordChange; doneAt: number }[] = [];

/** The next change of the same field. */
function changeAbove(change: RecordChange, name: string) {
  const place = recent.findIndex((entry) => entry.change === change);
  const above = recent.slice(place + 1).find((entry) => {
    const { kind, id, fields } = entry.change;
    return kind === change.kind && id === change.id && fields && name in fields;
  });
  return above?.change;
}

function undo(change: RecordChange, record: object) {
  const changes = new Map(former.get(record));
  const restored = { ...record };
  for (const [name, value] of Object.entries(changes.get(change) ?? change.formerly ?? {})) {
    const above = changeAbove(change, name);
    if (above) {
      // That one stays on show, and would itself go back to the value before this one.
      above.formerly = { ...above.formerly, [name]: value };
      if (changes.has(above)) changes.set(above, { ...changes.get(above), [name]: value });
    } else Object.assign(restored, { [name]: value });
  }
  changes.delete(change);
  former.set(restored, changes);
  return restored;
}

/** Edits a record at whatever depth the data hold it. Data without it stay the same object. */
function edit<Data>(
  data: Data,
  change: RecordChange,
  editRecord: (change: RecordChange, record: object) => object | undefined,
): Data {
  if (typeof data !== 'object' || data === null) return data;
  if (isRecord(data) && idOf[change.kind](data) === change.id) return editRecord(change, data) as Data;
  const edited = Object.entries(data).flatMap(([name, value]) => {
    const next = edit(value, change, editRecord);
    return next === value ? [] : [[name, next] as const];
  });
  if (edited.length === 0) return data;
  const next = Object.assign(Array.isArray(data) ? [...data] : { ...data }, Object.fromEntries(edited));
  return (Array.isArray(next) ? next.filter((entry) => entry !== undefined) : next) as Data;
}

export const withChange = <Data>(data: Data, change: RecordChange) => edit(data, change, apply);
export const withoutChange = <Data>(data: Data, change: RecordChange) => edit(data, change, undo);

export function keepChange(change: RecordChange) {
  // No answer takes longer, even when its request had to be repeated.
  recent = recent.filter(({ doneAt }) => doneAt > Date.now() - 3 * TIME_LIMIT);
  const entry = { change, doneAt: Number.POSITIVE_INFINITY };
  recent.push(entry);
  return {
    finish() {
      entry.doneAt = Date.now();
    },
    forget() {
      recent = recent.filter((other) => other !== entry);
    },
  };
}

/** The next account or profile sees nothing of what the one before has changed. */
export function forgetChanges() {
  recent = [];
}

/** What was asked for before a change was done may not know of it yet, and would bring back the old record. */
export const withRecentChanges = (data: unknown, askedAt: number) =>
  recent.filter(({ doneAt }) => doneAt >= askedAt).reduce((result, { change }) => withChange(result, change), data);
