/*
 * Draws a small rounded label with the fill, text colour and wording that the caller passes.
 */
import { Box, Text, type ColorName } from '~/component-library';

interface Props {
  fill: ColorName;
  color: ColorName;
  text: string;
}

export const StatusBadge = ({ fill, color, text }: Props) => (
  <Box backgroundColor={fill} ph={1} pv={0.25} style={ROUNDED}>
    <Text.CaptionSmall weight="medium" color={color}>
      {text}
    </Text.CaptionSmall>
  </Box>
);

/**
 * Shared by all badges instead of being created per render.
 */
const ROUNDED = { borderRadius: 8 };
