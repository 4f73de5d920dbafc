import { useState } from 'react';

/** Whether a list has ever had an entry on this screen: a filter that leaves none must stay in reach. */
export function useSeenRows(rows: readonly unknown[] | undefined) {
  const [seen, setSeen] = useState(false);
  if (!seen && rows?.length) setSeen(true);
  return seen;
}
