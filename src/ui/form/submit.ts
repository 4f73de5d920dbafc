import { createContext } from 'react';

/** What Enter does in a field of the form around it. */
export const SubmitContext = createContext<(() => void) | undefined>(undefined);
