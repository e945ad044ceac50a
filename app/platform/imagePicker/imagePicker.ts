/*
 * Opens the camera or the photo library and turns the picker's answer into a list of
 * `PickedImage`. The picker's module is loaded when a method is called, and results that arrive
 * after a logout are held back.
 */
import type { ImagePickerResult } from 'expo-image-picker';
import { ignoreAfterLogout } from '../ignoreAfterLogout';
import { getCopySize } from './getCopySize';
import type { ImagePicker } from './types';

// The quality must be below 1, so that Android converts HEIC photos to JPEG.
const OPTIONS = { quality: 0.8 };

/**
 * `assets` is null if the user cancels, which gives an empty array.
 */
const read = ({ assets }: ImagePickerResult) =>
  (assets ?? []).map((asset) => ({
    uri: asset.uri,
    name: asset.fileName ?? null,
    size: getCopySize(asset),
  }));

export const imagePicker = ignoreAfterLogout<ImagePicker>({
  async takePhoto() {
    const { launchCameraAsync, requestCameraPermissionsAsync } = await import('expo-image-picker');
    if (!(await requestCameraPermissionsAsync()).granted)
      throw new Error('The camera is not allowed');
    return read(await launchCameraAsync(OPTIONS));
  },
  async pickPhotos() {
    const { launchImageLibraryAsync } = await import('expo-image-picker');
    return read(await launchImageLibraryAsync({ ...OPTIONS, allowsMultipleSelection: true }));
  },
});
