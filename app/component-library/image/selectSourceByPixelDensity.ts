import { type ImageSourcePropType, type ImageURISource, PixelRatio } from 'react-native';

/**
 * Chooses the smallest version of an image that is sharp on this screen, or the largest if none is
 * sharp. Returns a bundled image unchanged, because the platform chooses its version.
 */
export function selectSourceByPixelDensity(source: ImageSourcePropType): ImageSourcePropType {
  if (!Array.isArray(source)) return source;
  const density = PixelRatio.get();
  const scaleOf = ({ scale = 1 }: ImageURISource) => scale;
  return (source as ImageURISource[]).reduce((best, next) => {
    const isBestSharp = scaleOf(best) >= density;
    const isNextSharp = scaleOf(next) >= density;
    if (isBestSharp !== isNextSharp) return isNextSharp ? next : best;
    const isNextSmaller = scaleOf(next) < scaleOf(best);
    return isNextSmaller === isNextSharp ? next : best;
  });
}
