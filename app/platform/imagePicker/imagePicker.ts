import type { ImagePickerResult } from 'expo-image-picker';
import { endWithSession } from '../endWithSession';
import { getCopySize } from './getCopySize';
import type { ImagePicker } from './types';

// Below 1, Android hands over a JPEG whatever the camera wrote.
const OPTIONS = { quality: 0.8 };

const read = ({ assets }: ImagePickerResult) =>
  (assets ?? []).map((asset) => ({
    uri: asset.uri,
    name: asset.fileName ?? null,
    size: getCopySize(asset),
  }));

export const imagePicker = endWithSession<ImagePicker>({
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
