/*
 * Explains in one sentence how the spending compares with the budget, as small text below a
 * separator or as a banner.
 */
import { BannerInline, Box, Text } from '~/component-library';
import {
  getBudgetContentText,
  getBudgetSpentComparison,
} from '~/models/budget/categoryBudgetStanding';
import { Separator } from '~/components/budget/Separator';

interface Props {
  isPastInterval: boolean;
  usedAmount: number;
  budgetAmount: number;
}

export function BudgetCardContent(props: Props) {
  const budgetComparison = getBudgetSpentComparison(props);
  const sentence = getBudgetContentText({ ...props, budgetComparison });

  if (budgetComparison !== 'under') {
    // `under` is already ruled out, so any result except `over` gets the neutral banner instead of
    // the warning.
    const variant = budgetComparison === 'over' ? 'systemWarning' : 'informational';
    return <BannerInline variant={variant} icon="info" body={sentence} />;
  }
  return (
    <Box gap={1.5}>
      <Separator />
      <Text.CaptionRegular color="qz-color-text-subtle">{sentence}</Text.CaptionRegular>
    </Box>
  );
}
