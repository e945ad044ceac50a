import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import type { DeepLinkAction, DeepLinkActions } from '../DeepLinkAction';

const SCHEMES = new Map([
  ['light-mode', 'light-mode'],
  ['dark-mode', 'dark-mode'],
  ['system', 'system'],
  ['unset', 'unset'],
  ['light', 'light-mode'],
  ['dark', 'dark-mode'],
] as const);

const setTheme: DeepLinkAction = ({ params }) =>
  useThemeStore.setState({
    colorScheme: SCHEMES.get(params.mode as 'unset') ?? 'unset',
  });

const nothing: DeepLinkAction = () => undefined;

export const testActions: DeepLinkActions = {
  '/auth-callback': nothing,
  // Does nothing, because the embedded browser opens this link only to return to the app after a
  // sign-in at a bank.
  '/inert': nothing,
  '/test/set-theme/:mode': setTheme,
  '/test/login': nothing,
};
