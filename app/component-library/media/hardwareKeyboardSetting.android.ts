import { createDeviceSetting } from '../accessibility/createDeviceSetting';

/**
 * Whether a physical keyboard is connected. React Native does not report this, so phones count as
 * having none.
 */
export const hardwareKeyboardSetting = createDeviceSetting({ initial: false, watch: () => {} });
