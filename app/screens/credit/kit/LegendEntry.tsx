/*
 * Pairs a color sample with its meaning; a radius of 4 turns the 8-wide square into a circle, 2
 * only softens its corners.
 */
import { Box, type ColorName, Row, Text } from '~/component-library';

export const LegendEntry = ({
  color,
  label,
  isRound = false,
}: {
  color: ColorName;
  label: string;
  isRound?: boolean;
}) => (
  <Row alignItems="center" gap={0.75}>
    <Box width={8} height={8} backgroundColor={color} style={{ borderRadius: isRound ? 4 : 2 }} />
    <Text.CaptionRegular color="qz-color-text-default">{label}</Text.CaptionRegular>
  </Row>
);
