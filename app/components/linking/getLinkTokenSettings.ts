import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { mapColorSchemeSetting } from './mapColorSchemeSetting';

/** Returns the app's settings that each request for a link token contains. */
export const getLinkTokenSettings = () => ({
  isFinanceKitSupported: true,
  colorSchemeSetting: mapColorSchemeSetting(useThemeStore.getState().colorScheme),
});
