export interface FileToSend {
  uri: string;
  /** Under which name and type the receiver gets it. */
  name: string;
  type: string;
}

export interface LocalFiles {
  /** The file at the address as a part of a form. */
  toFormPart: (file: FileToSend) => Promise<Blob>;
}
