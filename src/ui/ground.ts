import { createContext, type RefObject } from 'react';
import type { View } from 'react-native';

/**
 * The view that fills the app around the caller: that of the dialog it stands in, or of the navigation.
 * A place inside a dialog is measured from here, since a phone may still count from where the dialog was written.
 */
export const GroundContext = createContext<RefObject<View | null> | undefined>(undefined);
