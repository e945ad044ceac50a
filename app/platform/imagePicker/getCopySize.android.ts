import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';

/** The kit hands over a compressed copy, but tells the size of the original. */
export const getCopySize = ({ uri }: ImagePickerAsset): number | null =>
  // The compiler picks the kit's browser half, which declares no size.
  (new File(uri) as File & { size: number }).size;
