import { Platform, type ImageSourcePropType } from 'react-native';
import { getPictureExposure } from '../image/getPictureExposure';
import { Image } from '../image/Image';
import { Row, type RowProps } from '../primitives/Row';
import { useTheme } from '../theme/useTheme';
import { RemotePicture } from './RemotePicture';

export interface LogoProps extends Omit<RowProps, 'children'> {
  /** An address or an image source. */
  source: string | ImageSourcePropType;
  /** The diameter in px. */
  size?: number | undefined;
  isGrayscale?: boolean | undefined;
  onLoad?: (() => void) | undefined;
  onError?: (() => void) | undefined;
}

const GRAYSCALE = { filter: 'grayscale(1)' };

/**
 * Logos may be drawn for white paper. A browser lets a white ground that is as large as the picture
 * shine through the smoothed edge, and on a dark page every logo would have a pale ring.
 */
const GROUND: object =
  Platform.OS === 'web'
    ? { backgroundImage: 'radial-gradient(closest-side, white 92%, transparent)' }
    : { backgroundColor: 'white' };

/** A logo's picture, cut round. */
export function Logo({
  source,
  size = 32,
  isGrayscale = false,
  accessibilityLabel,
  onLoad,
  onError,
  style,
  ...row
}: LogoProps) {
  const theme = useTheme();
  const events = { onLoad, onError };
  return (
    <Row
      width={size}
      height={size}
      borderRadius="qz-dimension-border-radius-round"
      overflow="hidden"
      alignItems="center"
      justifyContent="center"
      {...getPictureExposure(accessibilityLabel)}
      style={[
        GROUND,
        // With its ground: what is left of the picture on white would be the brightest logo of all
        // on a dark page.
        isGrayscale && {
          ...GRAYSCALE,
          opacity: theme.opacity('qz-utility-opacity-state-disabled'),
        },
        style,
      ]}
      {...row}
    >
      {typeof source === 'string' ? (
        <RemotePicture uri={source} size={size} {...events} />
      ) : (
        <Image source={source} size={size} resizeMode="cover" {...events} />
      )}
    </Row>
  );
}
