/*
 * Behaves like a user who closes the picker without choosing a file.
 */
import { createFake } from '../testing/createFake';
import type { DocumentPicker } from './types';

export const documentPicker = createFake<DocumentPicker>(() => ({ pick: async () => null }));
