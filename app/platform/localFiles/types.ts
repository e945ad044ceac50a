export interface FileToSend {
  uri: string;
  /** The file's name for the receiver. */
  name: string;
  type: string;
}

export interface FileToFetch {
  url: string;
  name: string;
  headers?: Record<string, string> | undefined;
}

export interface LocalFiles {
  /**
   * Downloads a copy and returns its address on the device. Rejects if the response has an error
   * status.
   */
  download: (file: FileToFetch) => Promise<string>;
  /**
   * Deletes a downloaded copy, but leaves the app that it was shared with enough time to read it.
   */
  remove: (uri: string) => Promise<void>;
  /** Deletes old copies that are still there because the app ended too early. */
  removeOld: () => Promise<void>;
  /** Deletes all documents of the user, including those that were only viewed or uploaded. */
  removeAll: () => Promise<void>;
  /** Returns the file as a part of a form. */
  toFormPart: (file: FileToSend) => Promise<Blob>;
}
