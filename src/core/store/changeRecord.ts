import { queryClient } from '@/core/api/queryClient';
import {
  keepChange,
  type RecordChange,
  type RecordKind,
  type RecordKinds,
  withChange,
  withoutChange,
} from '@/core/api/recordChanges';
import { sendNewest } from '@/core/api/sendNewest';
import { rememberActor } from '@/core/session/acting';
import { store } from '.';
import { dataEdited } from './dataEdited';

function editEverywhere(editData: <Data>(data: Data) => Data) {
  store.dispatch(dataEdited(editData));
  const queries = queryClient.getQueryCache();
  for (const query of queries.getAll()) {
    const { queryKey, state } = query;
    const data = editData(state.data);
    if (data === state.data) continue;
    if (data !== undefined) queryClient.setQueryData(queryKey, data, { updatedAt: state.dataUpdatedAt });
    // It held that record alone. A page that still shows it finds out at its next visit.
    else if (!query.isActive()) queries.remove(query);
  }
}

/**
 * Gives some fields of a record new values wherever the app holds it: in the store's lists, in what screens have loaded
 * for themselves, and in answers that are still to come. It shows at once, and is taken back when `send` throws, which
 * the caller hears of. A newer change by the same `control` takes its place, see `sendNewest`: then it gives false, as it
 * does when somebody else acts by the time of the answer.
 */
export async function changeRecord<Kind extends RecordKind>(
  kind: Kind,
  id: string,
  fields: Partial<RecordKinds[Kind]>,
  send: () => Promise<unknown>,
  control = Object.keys(fields).join(),
) {
  const change: RecordChange = { kind, id, fields };
  const kept = keepChange(change);
  const isStillActing = rememberActor();
  editEverywhere((data) => withChange(data, change));
  let taken = false;
  try {
    const isNewest = await sendNewest(`${kind} ${id} ${control}`, fields, async () => {
      await send();
      taken = true;
      kept.finish();
    });
    return isNewest && isStillActing();
  } catch (problem) {
    if (isStillActing()) throw problem;
    return false;
  } finally {
    if (!taken) {
      // What another user has loaded since is not touched.
      if (isStillActing()) editEverywhere((data) => withoutChange(data, change));
      kept.forget();
    }
  }
}

function showEverywhere(change: RecordChange) {
  keepChange(change).finish();
  editEverywhere((data) => withChange(data, change));
}

/** Once the backend has changed a record: shows it in every list, and in answers that are still to come. */
export const recordChanged = <Kind extends RecordKind>(kind: Kind, id: string, fields: Partial<RecordKinds[Kind]>) =>
  showEverywhere({ kind, id, fields });

/** Once a record has been deleted: takes it out of every list, and out of answers that are still to come. */
export const removeRecord = (kind: RecordKind, id: string) => showEverywhere({ kind, id });
