import { createDeviceSetting } from './createDeviceSetting';

/** Browsers keep screen readers secret, so nobody is given another interface for having one. */
export const screenReaderSetting = createDeviceSetting({ initial: false, watch: () => {} });
