import { QueryClient } from '@tanstack/react-query';

/** Holds what screens have loaded for themselves, until somebody signs out. */
export const queryClient = new QueryClient({
  defaultOptions: {
    // Without a connection, a browser would else neither load nor fail.
    queries: { networkMode: 'always', retry: false, refetchOnWindowFocus: false },
  },
});
