import { type ComponentProps, type ComponentType, createElement } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { type Svg, SvgUri, SvgXml } from 'react-native-svg';
import { Box } from '../primitives/Box';
import { useHeaderHeight } from '../screen/useHeaderHeight';
import { getImageAccessibility } from './getImageAccessibility';
import { Image } from './Image';
import { selectSourceByPixelDensity } from './selectSourceByPixelDensity';

const FITS = {
  contain: { vector: 'xMidYMid meet', picture: 'contain' },
  cover: { vector: 'xMidYMid slice', picture: 'cover' },
  fill: { vector: 'none', picture: 'stretch' },
} as const;

type SvgProps = ComponentProps<typeof Svg>;

/** An SVG as a component, as a URL or as markup. */
export type VectorSource = ComponentType<SvgProps> | string;

type Source =
  | { mediaType?: 'svg' | undefined; source: VectorSource }
  | { mediaType: 'image'; source: ImageSourcePropType };

export type StaticMediaProps = Source & {
  /** In px. If absent, the illustration is as high as it is wide. */
  height?: number | undefined;
  /** In px. Defaults to the full width. */
  width?: number | undefined;
  imageFit?: keyof typeof FITS | undefined;
  /** Makes the illustration taller, so that it can extend behind the status bar. */
  includeHeader?: boolean | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
};

function drawVector(source: VectorSource, preserveAspectRatio: string) {
  const surface: SvgProps = { width: '100%', height: '100%', preserveAspectRatio };
  if (typeof source !== 'string') return createElement(source, surface);
  return source.trimStart().startsWith('<') ? (
    <SvgXml xml={source} {...surface} />
  ) : (
    <SvgUri uri={source} {...surface} />
  );
}

/** Shows an illustration, which can be an SVG or a bitmap image. */
export function StaticMedia({
  height,
  width,
  imageFit = 'contain',
  includeHeader = false,
  accessibilityLabel,
  accessibilityHint,
  ...media
}: StaticMediaProps) {
  const headerHeight = useHeaderHeight({ skipAndroid: false });
  const fit = FITS[imageFit];
  return (
    <Box
      width={width ?? '100%'}
      height={height === undefined ? undefined : height + (includeHeader ? headerHeight : 0)}
      style={height === undefined ? { aspectRatio: 1 } : undefined}
      {...getImageAccessibility(accessibilityLabel)}
      accessibilityHint={accessibilityHint}
    >
      {media.mediaType === 'image' ? (
        <Image
          source={selectSourceByPixelDensity(media.source)}
          width="100%"
          height="100%"
          resizeMode={fit.picture}
        />
      ) : (
        drawVector(media.source, fit.vector)
      )}
    </Box>
  );
}
