import type { ReactNode } from 'react';

/** A browser draws its dialogs at the end of the page. */
export const OverlayHost = ({ children }: { children: ReactNode }) => children;
