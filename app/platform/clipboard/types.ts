export interface Clipboard {
  getString: () => Promise<string>;
  /** What is sensitive the system neither shows as it is copied nor keeps in a history. */
  setString: (text: string, options?: { isSensitive?: boolean }) => Promise<void>;
}
