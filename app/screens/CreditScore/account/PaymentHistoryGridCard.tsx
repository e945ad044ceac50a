/*
 * Shows an account's payment history as a grid of months, with a chip for the latest standing. The
 * monthly statuses are derived once from the account and then feed the severities, the year range
 * and the chart, so all of them cover the same months.
 */
import { Box, Card, EmojiIcon, Row, Text } from '~/component-library';
import { isOpen } from '~/models/credit/accountCategories';
import {
  calculateRepresentedYearRange,
  getPaymentStatuses,
  getStatusSeverity,
} from '~/models/credit/aggregatePaymentStatusesByMonth';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { AccountStatusSeverity } from '~/models/credit/severity';
import { PaymentHistoryGridChart } from '../grid/PaymentHistoryGridChart';
import { PaymentHistoryStatusChip } from '../grid/PaymentHistoryStatusChip';
import { SEVERITY_STYLES, SEVERITY_TO_CHIP_VARIANT_MAP } from '../grid/severityStyles';

export function PaymentHistoryGridCard({ account }: { account: CreditAccount }) {
  const months = getPaymentStatuses(account);
  const severities = months.map(getStatusSeverity);
  // The last entry counts as the latest month; it is undefined when there are no months.
  const latest = severities.at(-1);
  // Nothing is drawn without at least one month of real data. The check for undefined also lets
  // `latest` serve as a key for the chip below.
  if (
    latest === undefined ||
    severities.every((severity) => severity === AccountStatusSeverity.NoData)
  )
    return null;
  // The chip speaks of the present standing, so a closed account gets the grid without it.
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
          {isOpen(account) && (
            <PaymentHistoryStatusChip
              label={SEVERITY_STYLES[latest].chip}
              variant={SEVERITY_TO_CHIP_VARIANT_MAP[latest]}
            />
          )}
        </Row>
        <Text.ParagraphRegular ml={4} color="qz-color-text-subtle">
          Your payment history is broken out by month for the lifetime of your account.
        </Text.ParagraphRegular>
      </Box>
      <PaymentHistoryGridChart
        paymentStatuses={months}
        yearRange={calculateRepresentedYearRange(months)}
      />
    </Card>
  );
}
