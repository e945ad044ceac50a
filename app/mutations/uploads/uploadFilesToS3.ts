/*
 * Uploads files to the storage in sequence. For each file it creates a new name, gets a signed
 * address and form fields from `getS3UploadUrl`, and posts the form. URLs and names are collected
 * in two parallel lists, while analytics events mark the start and finish of the whole batch.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { fetchWithTimeout } from '~/api/fetchWithTimeout';
import { crashReports } from '~/platform/crashReports/crashReports';
import { localFiles } from '~/platform/localFiles/localFiles';
import { logger } from '~/utilities/logger/logger';
import { getS3UploadUrl } from './getS3UploadUrl';

/**
 * The part name and content type sent for each format. The keys also define which formats
 * `UploadFile` accepts.
 */
const PARTS = {
  jpg: { name: 'image.jpg', type: 'multipart/form-data' },
  csv: { name: 'sheet.csv', type: 'text/csv' },
  pdf: { name: 'image.pdf', type: 'multipart/form-data' },
};

export interface UploadFile {
  format: keyof typeof PARTS;
  uri: string;
}

/**
 * Both lists have the same length and order. They can be shorter than the input, because canceled
 * files are left out, so don't match them to the input by index.
 */
export interface UploadResult {
  remoteUrls: string[];
  uploadedFileNames: string[];
}

/**
 * Applies to each file's post separately, not to the whole batch.
 */
const TIMEOUT_MS = 120_000;
const EXTRAS = { action: 'uploadFilesToS3' };

/**
 * The time and a random number from 0 to 999999 make a clash between names unlikely, but don't
 * rule it out.
 */
const createFileName = (format: string): string =>
  `${Date.now()}-${Math.floor(Math.random() * 1_000_000)}.${format}`;

/** Uploads one file and returns its URL in the storage. */
async function post({ format, uri }: UploadFile, url: string, fields: Record<string, string>) {
  const form = new FormData();
  // The signed fields go first, because S3 ignores fields after the file.
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append('file', await localFiles.toFormPart({ uri, ...PARTS[format] }));

  const response = await fetchWithTimeout(url, { method: 'POST', body: form }, TIMEOUT_MS);
  // Only 204 counts as stored, so even a 200 ends in the error below. Without a `Location` header
  // the URL is an empty string.
  if (response.status === 204) return response.headers.get('Location') ?? '';
  const answer = { status: response.status, body: await response.text() };
  logger.error('Upload server error', answer);
  crashReports.captureMessage(`Upload server error: ${answer.status}`, {
    extras: { ...EXTRAS, ...answer },
  });
  throw new Error(`Upload failed. ${answer.body}`);
}

const isCancelled = (error: unknown): boolean =>
  (error as { description?: unknown } | null)?.description === 'cancelled';

/**
 * Uploads files one after the other and returns their URLs. Stops at the first failure, but skips
 * files whose upload was canceled.
 */
export async function uploadFilesToS3(
  prefix: string,
  files: readonly UploadFile[],
): Promise<UploadResult> {
  const formats = files.map(({ format }) => format);
  const startedAt = Date.now();
  trackEvent('File upload Start', { formats });

  const result: UploadResult = { remoteUrls: [], uploadedFileNames: [] };
  for (const file of files) {
    const name = createFileName(file.format);
    const { url, fields } = await getS3UploadUrl(prefix, name);
    try {
      // The name is added only after the post succeeds, which keeps the two lists aligned.
      result.remoteUrls.push(await post(file, url, fields));
      result.uploadedFileNames.push(name);
    } catch (error) {
      if (isCancelled(error)) continue;
      logger.error('Upload error', { error });
      crashReports.captureException(error, { extras: EXTRAS });
      throw error;
    }
  }

  // Sent even if files were canceled, but not after a failure. The time is in seconds, so 2500 ms
  // become 2.5.
  trackEvent('File upload Finish', { formats, timeElapsed: (Date.now() - startedAt) / 1000 });
  return result;
}
