import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { toHeaderText } from './toHeaderText';

/** Returns the user agent with which the app calls its services. */
export const getUserAgent = (): string =>
  toHeaderText(
    `VelmorMoney/${deviceInfo.appVersion} (build ${deviceInfo.buildNumber}; ` +
      `Android ${deviceInfo.systemVersion}; ${deviceInfo.modelName})`,
  );
