import { Asset } from 'expo-asset';
import { logger } from '~/utilities/logger/logger';
import { fontFaces } from './fontFaces';

/**
 * Registers the app's fonts. The browser loads each one when a text first needs it, and uses the
 * system's font until then. So nothing has to wait for this function.
 */
export async function loadFonts(): Promise<void> {
  try {
    for (const [family, faces] of Object.entries(fontFaces)) {
      for (const { source, weight, style } of faces) {
        const url = JSON.stringify(Asset.fromModule(source).uri);
        document.fonts.add(
          new FontFace(family, `url(${url})`, {
            weight: String(weight),
            style: style ?? 'normal',
            display: 'swap',
          }),
        );
      }
    }
  } catch (error) {
    logger.error('Fonts could not be loaded', { error });
  }
}
