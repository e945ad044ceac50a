import type { ReactNode } from 'react';
import { ScreenReaderEnabledContext } from './ScreenReaderEnabledContext';
import { screenReaderSetting } from './screenReaderSetting';

/**
 * Provides the value of `useIsScreenReaderEnabled`. The app renders one provider, around all
 * screens.
 */
export const ScreenReaderEnabledProvider = ({ children }: { children?: ReactNode }) => (
  <ScreenReaderEnabledContext value={screenReaderSetting.use()}>
    {children}
  </ScreenReaderEnabledContext>
);
