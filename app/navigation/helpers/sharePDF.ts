import { crashReports } from '~/platform/crashReports/crashReports';
import { localFiles } from '~/platform/localFiles/localFiles';
import { share } from '~/platform/share/share';
import { logger } from '~/utilities/logger/logger';
import { showAlert } from './showAlert';

/**
 * Downloads a document and opens the share sheet for it. Never rejects, because it shows an alert
 * if the download fails.
 */
export async function sharePDF(
  url: string,
  filename: string,
  headers?: Record<string, string>,
): Promise<void> {
  let file: string;
  try {
    file = await localFiles.download({ url, name: filename, headers });
  } catch (error) {
    crashReports.captureException(error);
    await showAlert({
      title: 'Failed to export PDF',
      message: 'We are unable to export this PDF right now. Please try again later.',
    });
    return;
  }
  // Ignores errors, because some phones report one when the user closes the share sheet.
  await share.shareFile(file, { title: filename, mimeType: 'application/pdf' }).catch(() => {});
  await localFiles
    .remove(file)
    .catch((error: unknown) => logger.warn('An exported PDF stays in the cache', { error }));
}
