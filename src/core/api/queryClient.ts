import { QueryClient } from '@tanstack/react-query';

/** Holds what screens have loaded for themselves, until somebody signs out. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { retry: false, refetchOnWindowFocus: false } },
});
