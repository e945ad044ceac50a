import { useContext } from 'react';
import { ScreenReaderEnabledContext } from './ScreenReaderEnabledContext';

/**
 * Returns whether a screen reader is running. If so, offer buttons instead of swipes and tap zones.
 */
export const useIsScreenReaderEnabled = (): boolean => useContext(ScreenReaderEnabledContext);
