/*
 * Returns the picker's own `fileSize`, or null without one.
 */
import type { ImagePickerAsset } from 'expo-image-picker';

export const getCopySize = ({ fileSize }: ImagePickerAsset): number | null => fileSize ?? null;
