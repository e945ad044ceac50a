export interface Clipboard {
  getString: () => Promise<string>;
  /** Copies the text. If it is sensitive, the system neither shows it nor keeps it in a history. */
  setString: (text: string, options?: { isSensitive?: boolean }) => Promise<void>;
}
