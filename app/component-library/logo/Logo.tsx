import type { ImageSourcePropType } from 'react-native';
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
  const opacity = isGrayscale ? theme.opacity('qz-utility-opacity-state-disabled') : 1;
  const events = { onLoad, onError };
  return (
    <Row
      width={size}
      height={size}
      borderRadius="qz-dimension-border-radius-round"
      backgroundColor="qz-color-fill-alwaysLight"
      overflow="hidden"
      alignItems="center"
      justifyContent="center"
      {...getPictureExposure(accessibilityLabel)}
      style={isGrayscale ? [GRAYSCALE, style] : style}
      {...row}
    >
      {typeof source === 'string' ? (
        <RemotePicture uri={source} size={size} opacity={opacity} {...events} />
      ) : (
        <Image source={source} size={size} resizeMode="cover" style={{ opacity }} {...events} />
      )}
    </Row>
  );
}
