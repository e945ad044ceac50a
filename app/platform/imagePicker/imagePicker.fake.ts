/*
 * Acts like a user who chooses no photo.
 */
import { createFake } from '../testing/createFake';
import type { ImagePicker } from './types';

export const imagePicker = createFake<ImagePicker>(() => ({
  takePhoto: async () => [],
  pickPhotos: async () => [],
}));
