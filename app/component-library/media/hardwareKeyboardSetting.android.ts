import { createDeviceSetting } from '../accessibility/createDeviceSetting';

/**
 * Whether a physical keyboard is connected. Always false, because React Native does not report
 * this.
 */
export const hardwareKeyboardSetting = createDeviceSetting({ initial: false, watch: () => {} });
