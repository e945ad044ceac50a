/*
 * Shows the download stage of an update: nothing, ready, downloading or downloaded. A press starts
 * the fetch, and the row then follows the shared updates state instead of the promise.
 */
import { ContentRow } from '~/component-library';
import { updates } from '~/platform/updates/updates';
import { addOtaLogEntry } from '~/startup/otaLog';
import { describeError } from '../blocks/describeError';
import { UpdateInfo } from './UpdateInfo';
import { useDescribe } from './useDescribe';
import { useUpdatesState } from './useUpdatesState';

function download(): void {
  // Logged before the fetch starts, so the attempt is on record even if it fails. A failure adds a
  // second entry with the same code.
  addOtaLogEntry('Fetching the update by hand from the debug screen', { code: 'Fetch' });
  updates
    .fetchUpdate()
    .catch((error: unknown) =>
      addOtaLogEntry(`Fetching the update failed: ${describeError(error)}`, { code: 'Fetch' }),
    );
}

export function DownloadRow() {
  const describe = useDescribe();
  const { isUpdatePending, downloadedUpdate, isDownloading, isUpdateAvailable } = useUpdatesState();
  // Either sign is enough. If the update is pending but has no record yet, `UpdateInfo` receives
  // `undefined` and shows a plain row.
  if (isUpdatePending || downloadedUpdate) {
    return <UpdateInfo kind="Downloaded" update={downloadedUpdate} />;
  }
  if (!isDownloading && !isUpdateAvailable) return null;
  const text = describe(
    isDownloading
      ? 'The app is currently downloading the update from the server'
      : 'The app has an update available and is ready for download',
  );
  // While downloading there is no press handler, so this row cannot start a second fetch.
  return (
    <ContentRow
      border
      label={isDownloading ? 'Downloading…' : 'Ready to download'}
      description={{ text, numberOfLines: 2 }}
      onPress={isDownloading ? undefined : download}
    />
  );
}
