import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/**
 * Returns the size of the compressed copy that the picker creates. The picker's own `fileSize` is
 * the size of the original.
 */
export const getCopySize = ({ uri }: ImagePickerAsset): number | null =>
  // Adds the field `size`, which `File` has on Android. TypeScript reads the browser types of
  // `expo-file-system`, which lack it.
  (new File(uri) as File & { size: number }).size;
