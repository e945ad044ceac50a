export interface ShareContent {
  message: string;
  title?: string;
}

export interface Share {
  /** Opens the system's share sheet; false when the user closed it. */
  shareText: (content: ShareContent) => Promise<boolean>;
  /** Shares a file that lies on the device. */
  shareFile: (uri: string, options?: { mimeType?: string; title?: string }) => Promise<void>;
}
