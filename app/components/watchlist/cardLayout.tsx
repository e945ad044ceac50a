import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box, Row, Text, useMediaQueries, useTextScale } from '~/component-library';

/** Presses fall through to the card's frame, but for those on its own button. */
export function ContentContainer({
  iconContent,
  summaryContent,
}: {
  iconContent: ReactNode;
  summaryContent: ReactNode;
}) {
  const { isLarge } = useTextScale();
  // A square would cut off the end of a card whose name takes two lines.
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

/** A card with a name of two lines: its neighbours are as high. */
const TWO_LINES_HEIGHT = 164;

const styles = StyleSheet.create({
  square: { aspectRatio: 1 },
  grown: { flexGrow: 1, gap: 8, minHeight: TWO_LINES_HEIGHT },
});
