import type { ReactElement } from 'react';
import { Notice } from './Notice';

type ListEndProps = {
  /** As `usePagedLoad` gives it. */
  list: {
    items: readonly unknown[] | undefined;
    loading: boolean;
    failed: boolean;
    reload: () => unknown;
    loadMore: () => unknown;
    loadingMore: boolean;
    moreFailed: boolean;
  };
  /** What it holds, as "posts". */
  what: string;
  waiting: ReactElement;
  empty?: ReactElement;
};

/** Says under a list that comes page by page whether there is more, and in place of entries why there are none. */
export function ListEnd({ list, what, waiting, empty }: ListEndProps) {
  const { items, loading, failed, reload, loadMore, loadingMore, moreFailed } = list;
  if (moreFailed) return <Notice text={`More ${what} could not be loaded.`} onRetry={loadMore} />;
  if (loadingMore) return waiting;
  if (items?.length) return null;
  if (failed) return <Notice text={`The ${what} could not be loaded.`} onRetry={reload} />;
  return items && !loading ? empty : waiting;
}
