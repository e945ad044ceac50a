import { useContext } from 'react';
import { ScreenReaderEnabledContext } from './ScreenReaderEnabledContext';

/**
 * Returns whether a screen reader is running. Screens that rely on swipes or tap zones then show
 * buttons instead.
 */
export const useIsScreenReaderEnabled = (): boolean => useContext(ScreenReaderEnabledContext);
