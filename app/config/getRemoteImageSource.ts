import { PixelRatio } from 'react-native';
import { getStaticUrl } from './getStaticUrl';

/**
 * Returns the URL of an image in the resolution that fits the device, such as `logo@3x.png` for
 * `logo.png`.
 */
export function getRemoteImageSource(path: string): { uri: string } {
  const scale = Math.min(3, Math.max(1, Math.ceil(PixelRatio.get())));
  return { uri: getStaticUrl(scale > 1 ? path.replace('.png', `@${scale}x.png`) : path) };
}
