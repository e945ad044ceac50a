export interface PickedImage {
  uri: string;
  name: string | null;
  /** In bytes. */
  size: number | null;
}

/** Both methods return an empty array if the user chooses no photo. */
export interface ImagePicker {
  /** Rejects if the user denies the app access to the camera. */
  takePhoto: () => Promise<PickedImage[]>;
  pickPhotos: () => Promise<PickedImage[]>;
}
