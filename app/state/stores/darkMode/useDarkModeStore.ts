import { createStore } from '../createStore';

/** The dashboard writes it; the settings offer the choice of appearance by it. */
export const useDarkModeStore = createStore(
  { id: 'darkMode', persistToDeviceStorage: false },
  () => ({ darkModeUserCohort: 'dark-mode_off' }),
);
