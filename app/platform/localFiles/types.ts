export interface FileToSend {
  uri: string;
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
   * Downloads the file and returns the address of the copy on the device. Rejects if the response
   * has an error status.
   */
  download: (file: FileToFetch) => Promise<string>;
  /**
   * Deletes a downloaded copy after a delay. The user may have shared the copy with another app
   * that is still reading it.
   */
  remove: (uri: string) => Promise<void>;
  /**
   * Deletes old copies that are left over because the app ended before `remove` could delete them.
   */
  removeOld: () => Promise<void>;
  /**
   * Deletes all copies of the user's documents from the device: downloads and files that the user
   * picked.
   */
  removeAll: () => Promise<void>;
  /** Returns the file as a value for `FormData.append`, so that it can be uploaded. */
  toFormPart: (file: FileToSend) => Promise<Blob>;
}
