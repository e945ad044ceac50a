export interface FileToSend {
  uri: string;
  /** Under which name and type the receiver gets it. */
  name: string;
  type: string;
}

export interface FileToFetch {
  url: string;
  name: string;
  headers?: Record<string, string> | undefined;
}

export interface LocalFiles {
  /** Answers the address of the copy in the app's cache. An error status is a failure. */
  download: (file: FileToFetch) => Promise<string>;
  /** Takes such a copy away. */
  remove: (uri: string) => Promise<void>;
  /** The file at the address as a part of a form. */
  toFormPart: (file: FileToSend) => Promise<Blob>;
}
