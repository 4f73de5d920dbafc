import { queryClient } from '@/core/api/queryClient';
import { sessionStore } from '@/core/session/sessionStore';
import { store } from '.';
import { type RecordChange, type RecordKind, recordChanged, withChange } from './recordChanges';

/** The records whose change is on its way to the backend. */
const underWay = new Set<string>();

function changeEverywhere(recordChange: RecordChange) {
  store.dispatch(recordChanged(recordChange));
  const holders = queryClient.getQueryCache().findAll({
    predicate: ({ state }) => withChange(state.data, recordChange) !== state.data,
  });
  for (const { queryKey, state } of holders) {
    const { dataUpdatedAt: updatedAt } = state;
    queryClient.setQueryData(queryKey, (data: unknown) => withChange(data, recordChange), { updatedAt });
  }
  return holders;
}

/**
 * Changes one record wherever the app holds it: in the store's lists and in what screens have loaded for themselves.
 * It shows at once, and is taken back when `send` fails. A second change of the same record waits for nobody: it does nothing.
 */
export async function changeRecord<Item extends object>(
  kind: RecordKind,
  id: string,
  change: (record: Item) => Partial<Item>,
  send: () => Promise<boolean>,
): Promise<'done' | 'failed' | 'busy'> {
  const record = `${kind} ${id}`;
  if (underWay.has(record)) return 'busy';
  underWay.add(record);

  const session = sessionStore.getSessionNumber();
  let former: object | undefined;
  const holders = changeEverywhere({
    kind,
    id,
    change(found) {
      const fields = change(found as Item);
      former ??= Object.fromEntries(Object.keys(fields).map((name) => [name, found[name]]));
      return fields;
    },
  });
  // An answer that was asked for before the change would bring back the old record.
  const interrupted = holders.filter(({ state }) => state.fetchStatus === 'fetching');
  for (const { queryKey } of interrupted) queryClient.cancelQueries({ queryKey, exact: true });

  try {
    const done = await send().catch(() => false);
    // Another user's records are not touched.
    if (!done && former && session === sessionStore.getSessionNumber()) {
      changeEverywhere({ kind, id, change: () => former ?? {} });
    }
    return done ? 'done' : 'failed';
  } finally {
    underWay.delete(record);
    for (const { queryKey } of interrupted) queryClient.invalidateQueries({ queryKey, exact: true });
  }
}
