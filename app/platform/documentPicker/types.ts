export interface PickedDocument {
  uri: string;
  name: string;
  mimeType: string | null;
  /** In bytes. */
  size: number | null;
}

export interface DocumentPicker {
  /** Lets the user choose files of the given MIME types. Returns null if they choose none. */
  pick: (options?: { types?: string[]; multiple?: boolean }) => Promise<PickedDocument[] | null>;
}
