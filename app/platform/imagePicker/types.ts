export interface PickedImage {
  uri: string;
  name: string | null;
  /** In bytes. */
  size: number | null;
}

/** Both answer no image when the user chose none. */
export interface ImagePicker {
  /** Fails when the user keeps the camera from the app. */
  takePhoto: () => Promise<PickedImage[]>;
  pickPhotos: () => Promise<PickedImage[]>;
}
