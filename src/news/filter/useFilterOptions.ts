import { useLoad } from '@/core/api/useLoad';
import { askOptions, type FilterKind, optionsKey } from './filterKinds';

/** What one filter offers, and which of it the reader has chosen; asked for once the reader is known. */
export const useFilterOptions = (kind: FilterKind, userId: string | null | undefined) =>
  useLoad(optionsKey(kind, userId), () => askOptions(kind, userId ?? null), { enabled: userId !== undefined });
