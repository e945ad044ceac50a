import { type ImageSourcePropType, type ImageURISource, PixelRatio } from 'react-native';

/**
 * The one picture to load, out of a list that offers it at several scales: the smallest that is
 * sharp on this screen, else the largest. Bundled pictures choose for themselves.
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
