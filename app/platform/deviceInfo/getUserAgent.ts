import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { toHeaderText } from './toHeaderText';

/** How the app introduces itself to the services it calls. */
export const getUserAgent = (): string =>
  toHeaderText(
    `VelmorMoney/${deviceInfo.appVersion} (build ${deviceInfo.buildNumber}; ` +
      `Android ${deviceInfo.systemVersion}; ${deviceInfo.modelName})`,
  );
