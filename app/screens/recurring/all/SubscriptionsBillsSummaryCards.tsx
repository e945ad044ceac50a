/*
 * Shows two cards side by side, one for subscriptions and one for bills, each with a count in its
 * label and a monthly cost below. The counts and costs come ready from the caller; this code picks
 * the wording and formats the money.
 */
import { Box, Card, Row, Text } from '~/component-library';
import { formatCurrency } from '~/utilities/money/formatCurrency';

interface Props {
  subscriptionsCount: number;
  subscriptionsMonthlyCostCents: number;
  billsCount: number;
  billsMonthlyCostCents: number;
}

const SummaryCard = ({ label, amount }: { label: string; amount: number }) => (
  <Card variant="primaryOnDark" flex={1}>
    <Box accessible ph={2} pv={1.5} gap={0.25}>
      <Text.ParagraphRegular color="qz-color-text-alwaysLight">{label}</Text.ParagraphRegular>
      <Text.HeadingXSmall color="qz-color-text-alwaysLight" numberOfLines={1} adjustsFontSizeToFit>
        {formatCurrency({ amount })}
      </Text.HeadingXSmall>
    </Box>
  </Card>
);

/**
 * The singular applies to a count of exactly 1, so 0 gives "0 Subscriptions" and "0 Bills +
 * Utilities". Amounts stay in cents up to formatCurrency.
 */
export const SubscriptionsBillsSummaryCards = ({
  subscriptionsCount: subscriptions,
  billsCount: bills,
  ...costs
}: Props) => (
  <Row gap={2}>
    <SummaryCard
      label={`${subscriptions} ${subscriptions === 1 ? 'Subscription' : 'Subscriptions'}`}
      amount={costs.subscriptionsMonthlyCostCents}
    />
    <SummaryCard
      label={`${bills} ${bills === 1 ? 'Bill or Utility' : 'Bills + Utilities'}`}
      amount={costs.billsMonthlyCostCents}
    />
  </Row>
);
