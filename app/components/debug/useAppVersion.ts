/*
 * Joins the app version with its optional parts, for example "1.2.0 (42)-1a2b3c4d". The build
 * number appears unless excluded, while the update id and the commit must be requested.
 */
import { getGitSHA } from '~/config/getGitSHA';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { updates } from '~/platform/updates/updates';

interface Options {
  excludeBuildNumber?: boolean;
  otaUpdate?: boolean;
  gitSha?: boolean;
}

export function useAppVersion({ excludeBuildNumber, otaUpdate, gitSha }: Options = {}): string {
  // An embedded launch runs the code shipped inside the app, so no downloaded update is named.
  const updateId = otaUpdate && !updates.isEmbeddedLaunch ? updates.updateId : null;
  return [
    deviceInfo.appVersion,
    excludeBuildNumber ? '' : ` (${deviceInfo.buildNumber})`,
    updateId ? `-${updateId.slice(0, 8)}` : '',
    gitSha === true ? ` (${getGitSHA()})` : '',
  ].join('');
}
