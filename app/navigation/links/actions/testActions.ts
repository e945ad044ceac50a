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
  // The embedded browser uses this link to return to the app. Nothing else needs to open.
  '/inert': nothing,
  '/test/set-theme/:mode': setTheme,
  '/test/login': nothing,
};
