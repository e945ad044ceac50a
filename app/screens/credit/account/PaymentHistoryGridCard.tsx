/*
 * Shows the payment history of an account as a grid, with the status of the latest month above it
 * if the account is open. The monthly statuses are computed once and feed the check for emptiness,
 * the chip and the grid, so these agree with each other.
 */
import { Box, Card, EmojiIcon, Row, Text } from '~/component-library';
import { isOpen } from '~/models/credit/accountCategories';
import {
  calculateRepresentedYearRange,
  getPaymentStatuses,
  getStatusSeverity,
} from '~/models/credit/aggregatePaymentStatusesByMonth';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { formatPaymentMonth } from '~/models/credit/paymentHistory';
import { AccountStatusSeverity } from '~/models/credit/severity';
import { PaymentHistoryGridChart } from '../grid/PaymentHistoryGridChart';
import { PaymentHistoryStatusChip } from '../grid/PaymentHistoryStatusChip';
import { SEVERITY_STYLES, SEVERITY_TO_CHIP_VARIANT_MAP } from '../grid/severityStyles';

export function PaymentHistoryGridCard({ account }: { account: CreditAccount }) {
  const months = getPaymentStatuses(account);
  // Relies on the months being in ascending order, so that the last one is the most recent.
  const latest = months.at(-1);
  // Hides the card if there are no months, or if none of them has data. One month with a known
  // status is enough to show it. Testing `latest` also lets the code below use it without null
  // checks.
  if (!latest || months.every((month) => getStatusSeverity(month) === AccountStatusSeverity.NoData))
    return null;
  // Selects both the text and the color variant of the chip, so the two cannot disagree.
  const severity = getStatusSeverity(latest);
  return (
    <Card>
      <Box p={2.5} gap={1}>
        <Row alignItems="center" gap={1}>
          <Box width={24}>
            <EmojiIcon emoji="spiral_calendar_pad" />
          </Box>
          <Text.ParagraphLarge flex={1} weight="medium" accessibilityRole="header">
            Payment History
          </Text.ParagraphLarge>
        </Row>
        <Text.ParagraphRegular ml={4} color="qz-color-text-subtle">
          Your payment history is broken out by month for the lifetime of your account.
        </Text.ParagraphRegular>
        {isOpen(account) && (
          <Row ml={4} mt={1} gap={1} alignItems="center" justifyContent="space-between">
            <Text.LabelRegular flex={1}>{formatPaymentMonth(latest)}</Text.LabelRegular>
            <PaymentHistoryStatusChip
              label={SEVERITY_STYLES[severity].chip}
              variant={SEVERITY_TO_CHIP_VARIANT_MAP[severity]}
            />
          </Row>
        )}
      </Box>
      <PaymentHistoryGridChart
        paymentStatuses={months}
        yearRange={calculateRepresentedYearRange(months)}
      />
    </Card>
  );
}
