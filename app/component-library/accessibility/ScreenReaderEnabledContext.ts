/*
 * Tells components whether a screen reader is running; without a provider they read false.
 */
import { createContext } from 'react';

export const ScreenReaderEnabledContext = createContext(false);
