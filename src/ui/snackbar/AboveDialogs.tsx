import type { ReactNode } from 'react';

/** On a phone, what comes after the host of the dialogs lies above them. */
export const AboveDialogs = ({ children }: { children: ReactNode }) => children;
