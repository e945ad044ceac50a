export interface ImportError {
  /** The step that failed. A retry starts with this step. */
  stage: 'upload-to-s3' | 'import-mutation';
  title: string;
  message: string;
  /** Whether a retry replaces the transactions of an earlier import. */
  retryOverwriting: boolean;
  /** Whether the user can choose another statement instead. */
  retryAnother: boolean;
}
