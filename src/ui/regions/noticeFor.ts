type List = { failed: boolean; reload: () => unknown };

/** What an open list says in place of its entries; `missing` is what has to be chosen before. */
export function noticeFor({ failed, reload }: List, missing = '') {
  if (missing) return { text: missing };
  return failed ? { text: 'The list could not be loaded.', onRetry: reload } : undefined;
}
