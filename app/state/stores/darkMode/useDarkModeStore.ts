import { createStore } from '../createStore';

/**
 * The user's variant of the dark-mode experiment. The dashboard sets it, and the settings check it
 * before they offer a choice of appearance.
 */
export const useDarkModeStore = createStore(
  { id: 'darkMode', persistToDeviceStorage: false },
  () => ({ darkModeUserCohort: 'dark-mode_off' }),
);
