import { createSharedList } from '../createSharedList';

type Notice = { text: string; isFailure: boolean; duration: number };

const shown = createSharedList<Notice>();

/** Confirms something in passing, at the foot of any screen; a newer notice takes the place of the one on show. */
export const showSnackbar = (text: string, { isFailure = false, duration = 2750 } = {}) =>
  shown.change(() => [{ text, isFailure, duration }]);

export const showFailure = (reason: string) => showSnackbar(reason, { isFailure: true });

export const hideSnackbar = () => shown.change(() => []);

export const useNotice = () => shown.useValue((notices) => notices.at(0));
