/*
 * Shows the key figures of the credit card that a charge pays off, above a button that opens the
 * card's account screen. The figures come from the account and its optional liability details. The
 * row needs both the available balance and the minimum payment, while the APR is an optional third
 * column.
 */
import { Box, Button, Row, Text } from '~/component-library';
import { navigateToAccountScreen } from '~/navigation/helpers/navigateToAccountScreen';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { Details } from './useSubscriptionPages';

type Card = NonNullable<Details['liabilityAccount']>;

/**
 * Gives null if there are no details or no purchase APR among them. An APR of 0 survives, because
 * `??` replaces just null and undefined.
 */
const getLiabilityPurchaseAprPercentage = (details: Card['liabilityDetails']): number | null =>
  details?.aprs.find(({ aprType }) => aprType === 'purchase_apr')?.aprPercentage ?? null;

const AccountDetail = ({
  title,
  value,
  flex = 1,
}: {
  title: string;
  value: string;
  flex?: number;
}) => (
  <Box accessible flex={flex} gap={0.5}>
    <Text.Tracked color="qz-color-text-subtle">{title}</Text.Tracked>
    <Text.ParagraphRegular weight="demibold" numberOfLines={1} adjustsFontSizeToFit>
      {value}
    </Text.ParagraphRegular>
  </Box>
);

export function PairedCreditCardAccount({ account }: { account: Card }) {
  const { available_balance: available, liabilityDetails } = account;
  // Null hides the whole row, even if the balance is known. A minimum of 0 keeps it.
  const minimum = liabilityDetails?.minimumPaymentAmountCents ?? null;
  const apr = getLiabilityPurchaseAprPercentage(liabilityDetails);
  return (
    <Box gap={2}>
      {available !== null && minimum !== null && (
        <Row gap={1} pt={1}>
          <AccountDetail title="Available" value={formatCurrency({ amount: available })} />
          <AccountDetail title="Min Due" value={formatCurrency({ amount: minimum })} />
          {apr !== null && <AccountDetail title="APR" value={`${apr.toFixed(2)}%`} flex={0.6} />}
        </Row>
      )}
      <Button
        variant="secondary"
        size="medium"
        label="View Card Activity"
        onPress={() => void navigateToAccountScreen(account)}
      />
    </Box>
  );
}
