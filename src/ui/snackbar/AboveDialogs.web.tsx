import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** A browser draws its dialogs at the end of the page, beside the app. */
export const AboveDialogs = ({ children }: { children: ReactNode }) => createPortal(children, document.body);
