/*
 * Draws a round chip with white-on-color text for a payment status. The keys of `FILLS` define the
 * allowed `variant` values, so a new variant needs only a new entry there.
 */
import { Box, Text } from '~/component-library';

const FILLS = {
  good: 'qz-component-paymentHistory-good',
  late: 'qz-component-paymentHistory-30days',
  veryLate: 'qz-component-paymentHistory-60days',
  bad: 'qz-component-paymentHistory-90days',
} as const;

export const PaymentHistoryStatusChip = ({
  label,
  variant,
}: {
  label: string;
  variant: keyof typeof FILLS;
}) => (
  <Box
    ph={1.5}
    pv={0.875}
    borderRadius="qz-dimension-border-radius-round"
    backgroundColor={FILLS[variant]}
  >
    <Text.LabelSmall align="center" color="qz-color-text-alwaysLight">
      {label}
    </Text.LabelSmall>
  </Box>
);
