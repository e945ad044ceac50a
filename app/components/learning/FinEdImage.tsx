/*
 * Shows a static image inside a rounded, tinted box that determines its size. The box, not the
 * image, carries the description for screen readers.
 */
import { Box, Image, type BoxProps, type ImageProps } from '~/component-library';
import { getStaticUrl } from '~/config/getStaticUrl';

/**
 * Box props are applied last, so a `style` passed by the caller replaces the one that holds the
 * aspect ratio.
 */
interface Props extends BoxProps, Pick<ImageProps, 'resizeMode'> {
  src: string;
  description: string;
  aspectRatio?: number | undefined;
}

/**
 * Takes the image out of the layout, so loading it cannot change the size of the box.
 */
const FILL = { position: 'absolute', width: '100%', height: '100%' } as const;

/** An image whose space is already reserved while it loads. */
export const FinEdImage = ({
  src,
  description,
  aspectRatio,
  resizeMode = 'cover',
  ...box
}: Props) => (
  <Box
    overflow="hidden"
    borderRadius="qz-dimension-border-radius-medium"
    backgroundColor="qz-color-fill-subtle"
    style={{ aspectRatio }}
    accessible
    accessibilityRole="image"
    accessibilityLabel={description}
    {...box}
  >
    <Image
      source={{ uri: getStaticUrl(src) }}
      resizeMode={resizeMode}
      resizeMethod="scale"
      style={FILL}
    />
  </Box>
);
