import { trackEvent } from '~/analytics/trackEvent';
import { getAppName } from '~/config/getAppName';
import {
  setIsScrambled,
  useScrambledDemoModeStore,
} from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { ROUTES_VIEWABLE_WHEN_SCRAMBLED, type Route } from './Route';
import { showAlert } from './showAlert';

export function alertPromptToUnscramble(): void {
  void showAlert({
    title: 'Please exit Demo Mode',
    message: `This feature is not available in Demo Mode.  Please exit Demo Mode to make changes to your data in ${getAppName()}.`,
    buttons: [
      {
        text: 'Exit Demo Mode',
        variant: 'primary',
        onPress: () => {
          trackEvent('Data Unscrambled');
          setIsScrambled(false);
        },
      },
    ],
  });
}

/**
 * Returns whether a route may open. In demo mode, refuses routes that show or change real data, and
 * offers to exit demo mode.
 */
export function canNavigateIfScrambled(route: Route): boolean {
  const { isScrambled } = useScrambledDemoModeStore.getState();
  if (!isScrambled || ROUTES_VIEWABLE_WHEN_SCRAMBLED.has(route)) return true;
  alertPromptToUnscramble();
  return false;
}
