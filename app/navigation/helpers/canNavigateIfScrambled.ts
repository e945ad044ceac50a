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

/** Asks the user to leave demo mode where a route would show or change real data. */
export function canNavigateIfScrambled(route: Route): boolean {
  const { isScrambled } = useScrambledDemoModeStore.getState();
  if (!isScrambled || ROUTES_VIEWABLE_WHEN_SCRAMBLED.has(route)) return true;
  alertPromptToUnscramble();
  return false;
}
