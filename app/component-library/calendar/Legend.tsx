import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';

interface Props {
  label: string;
  color: ColorName;
  /** As small as the mark under a day. */
  dot?: boolean | undefined;
}

const CIRCLE = 20;
export const DOT = 6;

/** Says what a mark in the calendar means. */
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
