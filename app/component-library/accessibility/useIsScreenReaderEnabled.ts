import { useContext } from 'react';
import { ScreenReaderEnabledContext } from './ScreenReaderEnabledContext';

/**
 * Returns whether a screen reader is running. Use this hook to replace swipes and tap zones with
 * buttons.
 */
export const useIsScreenReaderEnabled = (): boolean => useContext(ScreenReaderEnabledContext);
