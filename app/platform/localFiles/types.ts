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
  /** Takes such a copy away, as soon as whoever it was handed to has had the time to read it. */
  remove: (uri: string) => Promise<void>;
  /** Takes away what the app still had to remove when it was last ended. */
  removeOld: () => Promise<void>;
  /** Takes away every document of the user's, also those that were only shown or uploaded. */
  removeAll: () => Promise<void>;
  /** The file at the address as a part of a form. */
  toFormPart: (file: FileToSend) => Promise<Blob>;
}
