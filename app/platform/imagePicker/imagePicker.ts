import type { ImagePickerResult } from 'expo-image-picker';
import { endWithSession } from '../endWithSession';
import type { ImagePicker } from './types';

// Below 1, Android hands over a JPEG whatever the camera wrote.
const OPTIONS = { quality: 0.8 };

const read = ({ assets }: ImagePickerResult) =>
  (assets ?? []).map(({ uri, fileName, fileSize }) => ({
    uri,
    name: fileName ?? null,
    size: fileSize ?? null,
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
