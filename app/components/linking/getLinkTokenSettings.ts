import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { mapColorSchemeSetting } from './mapColorSchemeSetting';

/** What the service must know of the app for either kind of link. */
export const getLinkTokenSettings = () => ({
  isFinanceKitSupported: true,
  colorSchemeSetting: mapColorSchemeSetting(useThemeStore.getState().colorScheme),
});
