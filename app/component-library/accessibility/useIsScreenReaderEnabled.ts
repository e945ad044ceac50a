import { useContext } from 'react';
import { ScreenReaderEnabledContext } from './ScreenReaderEnabledContext';

/** Screens that live by swipes and tap zones offer plain buttons while this is true. */
export const useIsScreenReaderEnabled = (): boolean => useContext(ScreenReaderEnabledContext);
