import { Platform, type ImageSourcePropType } from 'react-native';
import { getImageAccessibility } from '../image/getImageAccessibility';
import { Image } from '../image/Image';
import { Row, type RowProps } from '../primitives/Row';
import { useTheme } from '../theme/useTheme';
import { RemotePicture } from './RemotePicture';

export interface LogoProps extends Omit<RowProps, 'children'> {
  /** A URL or an image source. */
  source: string | ImageSourcePropType;
  /** The diameter in px. */
  size?: number | undefined;
  isGrayscale?: boolean | undefined;
  onLoad?: (() => void) | undefined;
  onError?: (() => void) | undefined;
}

const GRAYSCALE = { filter: 'grayscale(1)' };

/**
 * A white background, because many logos are made for white pages. In the browser, the white fades
 * out at the edge, to avoid a pale ring around the logo on a dark page.
 */
const GROUND: object =
  Platform.OS === 'web'
    ? { backgroundImage: 'radial-gradient(closest-side, white 92%, transparent)' }
    : { backgroundColor: 'white' };

/** A logo's picture, cropped to a circle. */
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
      {...getImageAccessibility(accessibilityLabel)}
      style={[
        GROUND,
        // Fades the gray logo together with its white background. Otherwise, the background would
        // be too bright on a dark page.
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
