import { createDeviceSetting } from '../accessibility/createDeviceSetting';

/** React Native doesn't say whether a keyboard is connected: phones are taken to have none. */
export const hardwareKeyboardSetting = createDeviceSetting({ initial: false, watch: () => {} });
