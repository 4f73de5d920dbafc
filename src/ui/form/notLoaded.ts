import type { NoticeProps } from '../Notice';

/** As `useLoad` gives it. */
type Loaded = { failed: boolean; reload: () => unknown };

/** What a field says in place of its choices where they could not be loaded; `what` names them, as "classes". */
export const notLoaded = ({ failed, reload }: Loaded, what = 'list'): NoticeProps | undefined =>
  failed ? { text: `The ${what} could not be loaded.`, onRetry: () => void reload() } : undefined;
