/*
 * Shows the surfaces that content can sit on: a card with a divided total, the gradient cover, and
 * one tile per shadow. The shadow tiles come from a list, and the other two entries are written
 * out.
 */
import { GradientSurfaceSunbeam } from '../gradient/GradientSurfaceSunbeam';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import type { ShadowName } from '../styling/shadows';
import { Text } from '../text/Text';
import type { GalleryFamily } from './GalleryFamily';

/**
 * The type rejects an unknown name, but it does not demand a complete list, so a new shadow must
 * be added here to appear. Names must stay unique, because each one is also the React key of its
 * tile.
 */
const SHADOWS: ShadowName[] = [
  'card',
  'small',
  'shadow03',
  'shadow06',
  'shadow08',
  'shadow12',
  'large',
];

/**
 * The cover's gradient is positioned absolutely and takes up no space, so its box needs the same
 * height of 96.
 */
export const family: GalleryFamily = {
  title: 'Surfaces',
  variants: {
    card: (
      <Box
        color="qz-color-fill-default"
        borderRadius="qz-dimension-border-radius-large"
        shadow="card"
        p={2.5}
      >
        <Row justifyContent="space-between">
          <Text.ParagraphLarge>Checking</Text.ParagraphLarge>
          <Text.LabelRegular>$4,218</Text.LabelRegular>
        </Row>
        <Box bt={2} borderColor="qz-color-border-bold" mt={1.5} pt={1.5}>
          <Row justifyContent="space-between">
            <Text.LabelRegular>Net Cash</Text.LabelRegular>
            <Text.HeadingXSmall>$3,014</Text.HeadingXSmall>
          </Row>
        </Box>
      </Box>
    ),
    cover: (
      <Box height={96} borderRadius={16} overflow="hidden">
        <GradientSurfaceSunbeam height={96} includeHeader={false} />
      </Box>
    ),
    shadows: (
      <Row wrap gap={3}>
        {SHADOWS.map((shadow) => (
          <Box
            key={shadow}
            color="qz-color-fill-default"
            borderRadius="qz-dimension-border-radius-medium"
            shadow={shadow}
            p={2}
          >
            <Text.CaptionRegular>{shadow}</Text.CaptionRegular>
          </Box>
        ))}
      </Row>
    ),
  },
};
