import { createDeviceSetting } from './createDeviceSetting';

/** Always false, because browsers do not reveal whether a screen reader is running. */
export const screenReaderSetting = createDeviceSetting({ initial: false, watch: () => {} });
