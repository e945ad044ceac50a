/*
 * Describes the savings plan in one sentence chosen by goal type: a fixed text for automated
 * savings, or the monthly range and the target month for custom savings.
 */
import { Box, Text } from '~/component-library';
import { formatSavingsRange } from '~/models/goals/formatSavingsRange';
import { formatDate } from '~/utilities/dates/formatDate';
import type { SavingsGoalTypeDetail } from '../setupState';

const LINE = { align: 'center', color: 'qz-color-text-subtle' } as const;
const STRONG = { weight: 'demibold', color: 'qz-color-text-default' } as const;

const AutomaticGoalFinancialPlan = () => (
  <Text.ParagraphLarge {...LINE}>
    We’ll make small automatic transfers every week to help you achieve your goal.
  </Text.ParagraphLarge>
);

/**
 * JSX drops whitespace around line breaks, so the spaces between the parts are written inside the
 * strings. Without them, words would run together. The range has no space after it because
 * "/month" follows directly.
 */
const CustomGoalFinancialPlan = ({ plan }: { plan: SavingsGoalTypeDetail }) => (
  <Box gap={1}>
    <Text.Tracked align="center">Financial Plan</Text.Tracked>
    <Text.ParagraphLarge {...LINE}>
      {'We’ll make '}
      <Text.Decoration {...STRONG}>{'small frequent transfers '}</Text.Decoration>
      that add up to about
      <Text.Decoration {...STRONG}>{` ${formatSavingsRange(plan)}`}</Text.Decoration>
      /month so you can reach your goal by
      <Text.Decoration
        {...STRONG}
      >{` ${formatDate(plan.desiredAchievedDate, 'MMMM yyyy')} `}</Text.Decoration>
    </Text.ParagraphLarge>
  </Box>
);

export function FinancialPlanLine({ plan }: { plan: SavingsGoalTypeDetail | undefined }) {
  // A missing plan or another goal type matches neither check, and nothing is shown.
  if (plan?.goalType === 'automated_savings') return <AutomaticGoalFinancialPlan />;
  return plan?.goalType === 'custom_savings' ? <CustomGoalFinancialPlan plan={plan} /> : null;
}
