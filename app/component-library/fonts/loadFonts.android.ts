import { loadAsync } from 'expo-font';
import { logger } from '~/utilities/logger/logger';
import { fontFaces } from './fontFaces';

/** Loads the app's fonts. Never rejects, because texts can use the system's font instead. */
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
