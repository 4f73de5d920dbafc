type Load = { failed: boolean; reload: () => unknown };

/** Asks again for what could not be loaded; nothing when all is there. */
export function retryMissing(loads: readonly Load[]) {
  const missing = loads.filter(({ failed }) => failed);
  return missing.length > 0 ? () => missing.forEach(({ reload }) => void reload()) : undefined;
}
