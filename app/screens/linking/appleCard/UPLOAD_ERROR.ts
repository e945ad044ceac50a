/*
 * Holds the error for a failed upload, which `describeImportFailure` also copies for failed
 * imports, with another `stage`.
 */
import type { ImportError } from './ImportError';

export const UPLOAD_ERROR: ImportError = {
  stage: 'upload-to-s3',
  title: 'Something unexpected happened...',
  message:
    'We ran into an error processing your statement. Please try again or wait a few minutes.',
  retryOverwriting: false,
  retryAnother: false,
};
