import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';

/** How the app introduces itself to the services it calls. */
export const getUserAgent = (): string =>
  `VelmorMoney/${deviceInfo.appVersion} (build ${deviceInfo.buildNumber}; ` +
  `Android ${deviceInfo.systemVersion}; ${deviceInfo.modelName})`;
