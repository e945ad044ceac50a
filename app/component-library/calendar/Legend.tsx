import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';

interface Props {
  label: string;
  color: ColorName;
  /**
   * If true, the color is a small dot, like the dots below the days. If false, it is a larger
   * circle.
   */
  dot?: boolean | undefined;
}

const CIRCLE = 20;
export const DOT = 6;

/** Explains the meaning of a color in the calendar. */
export function Legend({ label, color, dot = false }: Props) {
  const side = dot ? DOT : CIRCLE;
  return (
    <Row alignItems="center" mh={1}>
      <Box
        width={side}
        height={side}
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor={color}
      />
      <Text.CaptionRegular ml={1}>{label}</Text.CaptionRegular>
    </Row>
  );
}
