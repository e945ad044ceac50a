import { loadAsync } from 'expo-font';
import { logger } from '~/utilities/logger/logger';
import { fontFaces } from './fontFaces';

/** Makes the app's fonts known. Never fails: without them text is drawn in the system's font. */
export async function loadFonts(): Promise<void> {
  try {
    await loadAsync(
      Object.entries(fontFaces).map(([fontFamily, faces]) => ({
        fontFamily,
        fontDefinitions: faces.map(({ source, weight, style }) => ({
          path: source,
          weight,
          style: style ?? 'normal',
        })),
      })),
    );
  } catch (error) {
    logger.error('Fonts could not be loaded', { error });
  }
}
