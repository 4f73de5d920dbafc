import type { ReactElement } from 'react';
import { Notice } from '@/ui/Notice';
import { NothingYet } from './NothingYet';

export type NoCardsProps = {
  /** As `useLoad` gives it. */
  load: { data: readonly unknown[] | undefined; failed: boolean; reload: () => void };
  /** Says what could not be loaded. */
  failure: string;
  skeleton: ReactElement;
  /** Stays below the failure. */
  lastingSkeleton?: boolean;
};

/** What stands in place of posts or forums while there are none. */
export function NoCards({ load: { data, failed, reload }, failure, skeleton, lastingSkeleton = false }: NoCardsProps) {
  if (data) return <NothingYet />;
  return (
    <>
      {failed && <Notice text={failure} onRetry={reload} />}
      {(!failed || lastingSkeleton) && skeleton}
    </>
  );
}
