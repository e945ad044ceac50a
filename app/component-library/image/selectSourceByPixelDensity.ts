import { type ImageSourcePropType, type ImageURISource, PixelRatio } from 'react-native';

/**
 * Chooses one of several scales of an image: the smallest that is sharp on this screen, or else the
 * largest. For bundled images, the platform chooses the scale.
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
