import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box, Row, Text, useMediaQueries, useTextScale } from '~/component-library';

/**
 * Lays out the content of a card. Only a button in the corner reacts to presses. All other presses
 * reach the card behind the content.
 */
export function ContentContainer({
  iconContent,
  summaryContent,
}: {
  iconContent: ReactNode;
  summaryContent: ReactNode;
}) {
  const { isLarge } = useTextScale();
  // Lets the card grow on a narrow screen or with large text. A square would cut off the end of a
  // card whose name takes two lines.
  const isTight = useMediaQueries().mediaWidth === 'small' || isLarge;
  return (
    <Box
      ph={2.5}
      pv={2}
      justifyContent="space-between"
      pointerEvents="box-none"
      style={isTight ? styles.grown : styles.square}
    >
      {iconContent}
      <Box pointerEvents="none">{summaryContent}</Box>
    </Box>
  );
}

export const IconContainer = ({
  iconLeft,
  iconRight,
}: {
  iconLeft: ReactNode;
  iconRight?: ReactNode;
}) => (
  <Row justifyContent="space-between" alignItems="flex-start" pointerEvents="box-none">
    <Box width={40} height={40} alignItems="center" justifyContent="center" pointerEvents="none">
      {iconLeft}
    </Box>
    {iconRight}
  </Row>
);

interface SummaryProps {
  watchListItemName: string;
  watchListItemAmount: string;
  captionText: string;
}

export const SummaryContent = ({
  watchListItemName,
  watchListItemAmount,
  captionText,
}: SummaryProps) => (
  <>
    <Text.LabelSmall numberOfLines={2}>{watchListItemName}</Text.LabelSmall>
    <Text.HeadingXSmall numberOfLines={1} adjustsFontSizeToFit>
      {watchListItemAmount}
    </Text.HeadingXSmall>
    <Text.CaptionRegular color="qz-color-text-subtle">{captionText}</Text.CaptionRegular>
  </>
);

/**
 * The height of a card whose name takes two lines, in px. Cards that can grow are at least this
 * high, so that neighbors have the same height.
 */
const TWO_LINES_HEIGHT = 164;

const styles = StyleSheet.create({
  square: { aspectRatio: 1 },
  grown: { flexGrow: 1, gap: 8, minHeight: TWO_LINES_HEIGHT },
});
