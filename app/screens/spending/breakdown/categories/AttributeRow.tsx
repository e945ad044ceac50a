/*
 * Draws one pressable breakdown row: an icon, a label over a description, an optional refund icon
 * and the amount. Its layout depends on the screen width and on whether the texts call for
 * wrapping.
 */
import type { ReactNode } from 'react';
import {
  Box,
  Icon,
  Pressable,
  Row,
  Text,
  useMediaQueries,
  useValueWrapping,
} from '~/component-library';
import { RowAmountValue } from './RowAmountValue';

/**
 * Lets the text box take the width that the icons and the amount leave, as long as the row doesn't
 * wrap.
 */
const GROWING = { flex: 1 } as const;

interface Props {
  icon: ReactNode;
  label: string;
  description: string;
  amount: number;
  /** Whether there is a line above the row. */
  hasBorder?: boolean;
  /** If true, an icon shows that the amount includes refunds. */
  isRefund?: boolean;
  onPress: () => void;
}

export function AttributeRow({ hasBorder = true, isRefund = false, ...row }: Props) {
  // Screens up to 320 wide use the caption style for the description instead of the paragraph
  // style.
  const Description =
    useMediaQueries().screenWidth <= 320 ? Text.CaptionRegular : Text.ParagraphRegular;
  // While this is undefined, the row stays on one line and the label is cut off after one line.
  // Otherwise its props replace GROWING, the row may wrap and the label gets two lines.
  const wrapping = useValueWrapping(true, row.label, row.description);
  return (
    <Pressable
      accessibilityRole="button"
      bt={hasBorder ? 1 : 0}
      borderColor="qz-color-border-default"
      onPress={row.onPress}
    >
      <Row
        alignItems="center"
        justifyContent="flex-end"
        wrap={wrapping !== undefined}
        pl={2}
        pr={3}
        pv={1.5}
      >
        {row.icon}
        <Box {...(wrapping ?? GROWING)} ml={2} mr={1.5} gap={0.5}>
          <Text.LabelRegular weight="regular" numberOfLines={wrapping ? 2 : 1}>
            {row.label}
          </Text.LabelRegular>
          <Description color="qz-color-text-subtle">{row.description}</Description>
        </Box>
        {isRefund && (
          <Icon
            name="moneyReduce"
            size={18}
            mr={1}
            color="qz-color-icon-subtle"
            accessibilityLabel="Includes refunds"
          />
        )}
        <RowAmountValue amount={row.amount} shorten="dollars" />
      </Row>
    </Pressable>
  );
}
