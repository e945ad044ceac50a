/*
 * Passes the user's color scheme setting to the support chat, with `unset` treated as light. The
 * mode is set inside `onInitialized`, whose result serves as the effect's cleanup when the setting
 * changes.
 */
import { useEffect, type ReactNode } from 'react';
import { supportChat } from '~/platform/supportChat/supportChat';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';

const intercomThemeMode = {
  'light-mode': 'LIGHT',
  'dark-mode': 'DARK',
  system: 'SYSTEM',
  unset: 'LIGHT',
} as const;

export function IntercomThemeProvider({ children }: { children: ReactNode }) {
  const setting = useColorSchemeSetting();
  useEffect(
    () => supportChat.onInitialized(() => supportChat.setThemeMode(intercomThemeMode[setting])),
    [setting],
  );
  return children;
}
