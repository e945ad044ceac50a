/*
 * Shows the total budget with a sentence that compares it with the user's income. The keys present
 * in bottomTextProps decide which sentence appears: saving, overspending or breaking even. The
 * amounts arrive as formatted text, so nothing is calculated here.
 */
import { Box, Card, Text } from '~/component-library';
import type { BottomTextProps } from '~/components/budget/manage/getManageBudgetUIData';

/**
 * The checks ask whether a key exists, not whether it has a value. A formattedSavings key set to
 * undefined would still choose the savings sentence, so a variant must leave out the keys of the
 * others.
 */
function BottomText(amounts: BottomTextProps) {
  if ('formattedSavings' in amounts) {
    return (
      <>
        Based on your income of {amounts.formattedIncome} you’ll be{' '}
        <Text.CaptionRegular weight="medium" color="qz-color-text-semantic-success">
          saving {amounts.formattedSavings} a month
        </Text.CaptionRegular>
        .
      </>
    );
  }
  if ('formattedOverSpend' in amounts) {
    return (
      <>
        You’re budgeted to spend {amounts.formattedOverSpend} dollars{' '}
        <Text.CaptionRegular weight="medium" color="qz-color-text-semantic-metricWarning">
          over your set income of {amounts.formattedIncome}
        </Text.CaptionRegular>
        .
      </>
    );
  }
  // Both other variants have returned by now, so TypeScript knows that formattedIncomeForNoSaving
  // exists.
  return (
    <>You’re budgeted to break even with your set income of {amounts.formattedIncomeForNoSaving}.</>
  );
}

interface Props {
  middleHeadingText: string;
  bottomTextProps: BottomTextProps;
}

export const TotalSpendCard = ({ middleHeadingText, bottomTextProps }: Props) => (
  <Card mb={1}>
    <Box p={3} gap={0.5} alignItems="center">
      <Text.LabelRegular>Your Total Budget</Text.LabelRegular>
      <Text.HeadingXLarge color="qz-color-text-data">{middleHeadingText}</Text.HeadingXLarge>
      <Text.CaptionRegular color="qz-color-text-subtle" align="center">
        <BottomText {...bottomTextProps} />
      </Text.CaptionRegular>
    </Box>
  </Card>
);
