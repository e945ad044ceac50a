export interface ShareContent {
  message: string;
  title?: string;
}

export interface Share {
  /**
   * Opens the system's share sheet. Returns false if the user closes the sheet without sharing. On
   * Android, the result is always true, because the system does not report this.
   */
  shareText: (content: ShareContent) => Promise<boolean>;
  /** `uri` must point to a file on the device. */
  shareFile: (uri: string, options?: { mimeType?: string; title?: string }) => Promise<void>;
}
