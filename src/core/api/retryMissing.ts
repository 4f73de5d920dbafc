type Load = { data: unknown; failed: boolean; reload: () => unknown };

/** Asks again for what could not be loaded; nothing when all is there. */
export function retryMissing(loads: readonly Load[]) {
  const missing = loads.filter(({ failed, data }) => failed && data === undefined);
  return missing.length > 0 ? () => missing.forEach(({ reload }) => void reload()) : undefined;
}
