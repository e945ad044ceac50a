import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/**
 * Returns the size of the compressed copy that the picker creates. The picker's own `fileSize` is
 * the size of the original.
 */
export const getCopySize = ({ uri }: ImagePickerAsset): number | null =>
  // TypeScript reads the types of the package's browser build, which have no `size`.
  (new File(uri) as File & { size: number }).size;
