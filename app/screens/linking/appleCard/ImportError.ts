export interface ImportError {
  /** Which step failed, and so which one another try repeats. */
  stage: 'upload-to-s3' | 'import-mutation';
  title: string;
  message: string;
  /** Another try replaces what the statement brought before. */
  retryOverwriting: boolean;
  /** Another statement may do better. */
  retryAnother: boolean;
}
