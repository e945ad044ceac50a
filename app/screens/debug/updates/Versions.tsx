/*
 * Lists the versions of the app and its runtime, followed by the over-the-air update panel. Each
 * value passes through `safely`, so one source that throws shows "Error" in its own row and leaves
 * the others intact.
 */
import { ContentRow } from '~/component-library';
import { useAppVersion } from '~/components/debug/useAppVersion';
import { getGitSHA } from '~/config/getGitSHA';
import { useAppName } from '~/config/useAppName';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { logger } from '~/utilities/logger/logger';
import { OverTheAirUpdates } from './OverTheAirUpdates';
import { getEngineVersion, getFrameworkVersion, getRenderer, isBridgeless } from './runtime';

/**
 * Use a function for a source that may throw, because it is then called inside the `try`. Hook
 * results must be plain strings, since hooks have to run directly in the component.
 */
type Source = string | (() => string | undefined);

function safely(source: Source): string {
  try {
    // `||` also turns an empty string into "Unknown".
    return (typeof source === 'function' ? source() : source) || 'Unknown';
  } catch (error) {
    logger.error('Error calculating versions', { error });
    return 'Error';
  }
}

const useFullAppVersion = () => useAppVersion({ otaUpdate: true });

export function Versions() {
  // The labels serve as React keys, so they must differ from each other and from the app's name.
  const rows: [label: string, value: Source][] = [
    [useAppName(), useFullAppVersion()],
    ['Git SHA', () => (getGitSHA() === 'unknown' ? undefined : getGitSHA())],
    ['React Native', getFrameworkVersion],
    // Shows the app's version, because the component library is released with the app.
    ['Component library', deviceInfo.appVersion],
    ['JS engine', getEngineVersion],
    ['Renderer', getRenderer],
    ['Bridgeless', () => (isBridgeless() ? 'Yes' : 'No')],
    ['Android', deviceInfo.systemVersion],
  ];
  return (
    <>
      {rows.map(([label, value]) => (
        <ContentRow key={label} border label={label} value={safely(value)} />
      ))}
      <OverTheAirUpdates />
    </>
  );
}
