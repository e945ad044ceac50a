import type { ReactNode } from 'react';
import { ScreenReaderEnabledContext } from './ScreenReaderEnabledContext';
import { screenReaderSetting } from './screenReaderSetting';

/** Stands once above all screens. */
export const ScreenReaderEnabledProvider = ({ children }: { children?: ReactNode }) => (
  <ScreenReaderEnabledContext value={screenReaderSetting.use()}>
    {children}
  </ScreenReaderEnabledContext>
);
