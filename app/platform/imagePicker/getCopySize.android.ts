import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/**
 * Returns the size of the compressed copy that the picker creates. The picker's own `fileSize` is
 * the size of the original.
 */
export const getCopySize = ({ uri }: ImagePickerAsset): number | null =>
  // Adds `size`, because TypeScript reads the types of `expo-file-system` for browsers, which lack
  // it.
  (new File(uri) as File & { size: number }).size;
