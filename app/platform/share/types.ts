export interface ShareContent {
  message: string;
  title?: string;
}

export interface Share {
  /**
   * Opens the system's share sheet and returns whether the text was shared. On Android, the result
   * is always true, because the system does not report it.
   */
  shareText: (content: ShareContent) => Promise<boolean>;
  /** Shares a file that is on the device. */
  shareFile: (uri: string, options?: { mimeType?: string; title?: string }) => Promise<void>;
}
