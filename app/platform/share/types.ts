export interface ShareContent {
  message: string;
  title?: string;
}

export interface Share {
  /** Opens the system's share sheet. Returns false if the user closes it. */
  shareText: (content: ShareContent) => Promise<boolean>;
  /** Shares a file that is on the device. */
  shareFile: (uri: string, options?: { mimeType?: string; title?: string }) => Promise<void>;
}
