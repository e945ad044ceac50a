/*
 * Builds the user agent from device facts and filters the whole text, so the model "Né 5" becomes
 * "N 5".
 */
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { toHeaderText } from './toHeaderText';

export const getUserAgent = (): string =>
  toHeaderText(
    `VelmorMoney/${deviceInfo.appVersion} (build ${deviceInfo.buildNumber}; ` +
      `Android ${deviceInfo.systemVersion}; ${deviceInfo.modelName})`,
  );
