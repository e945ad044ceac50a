/*
 * Renders a one-sentence banner about the next date of a charge. The words before the date depend
 * on how that date compares with the current day, and the amount is appended when it is known.
 */
import { Box, Text } from '~/component-library';
import { useToday } from '~/state/slices/appState/useToday';
import { upcomingDateDistance } from '~/utilities/dates/upcomingDateDistance';
import { formatUpcomingAmount } from '~/utilities/money/formatUpcomingAmount';

interface Props {
  nextBillDate: string;
  /**
   * Null leaves out the " for …" part. An amount of 0 is still shown, because the check is against
   * null.
   */
  chargeAmount: number | null;
  chargeAmountFluctuates: boolean;
}

export function NextBillDateRow({ nextBillDate, chargeAmount, chargeAmountFluctuates }: Props) {
  // The comparison below includes today, so a charge due today already reads "Expected", like an
  // overdue one.
  const today = useToday();
  return (
    <Box
      p={2}
      backgroundColor="qz-color-fill-accent"
      borderRadius="qz-dimension-border-radius-medium"
    >
      <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
        {nextBillDate <= today ? 'Expected ' : 'Coming up '}
        <Text.ParagraphRegular color="qz-color-text-default">
          {upcomingDateDistance(nextBillDate)}
        </Text.ParagraphRegular>
        {chargeAmount !== null && (
          <>
            {' for '}
            <Text.ParagraphRegular color="qz-color-text-default">
              {`${chargeAmountFluctuates ? '~' : ''}${formatUpcomingAmount(chargeAmount)}`}
            </Text.ParagraphRegular>
          </>
        )}
      </Text.ParagraphRegular>
    </Box>
  );
}
