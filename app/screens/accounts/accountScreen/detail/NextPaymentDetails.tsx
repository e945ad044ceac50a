/*
 * Turns the liability details of an account into one centred line, or renders nothing. It first
 * decides whether there is a payment to announce, then adds the two amounts independently of each
 * other, so either may be absent.
 */
import { DateTime } from 'luxon';
import { Box, Text } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { NextPaymentDetails_AccountFragmentDoc } from './NextPaymentDetails.generated';

interface Props {
  account: FragmentType<typeof NextPaymentDetails_AccountFragmentDoc>;
}

/** Shows when the next payment for a credit card is due, and how much it is. */
export function NextPaymentDetails({ account }: Props) {
  const { category, liabilityDetails } = getFragment(
    NextPaymentDetails_AccountFragmentDoc,
    account,
  );
  const dueDate = liabilityDetails?.adjustedNextPaymentDueDate;
  // Plain ISO dates sort correctly as text: "2026-03-09" is less than "2026-03-10". Equality
  // counts too, so a payment due today returns null and one due tomorrow is shown.
  if (category !== 'credit' || !dueDate || dueDate <= DateTime.now().toISODate()) return null;

  // The checks below compare with null instead of testing for truth, so an amount of 0 is still
  // shown.
  const { lastStatementBalanceCents: statement, minimumPaymentAmountCents: minimum } =
    liabilityDetails;
  return (
    <Box
      bt={1}
      bb={1}
      borderColor="qz-color-border-default"
      ph={2}
      pv={2}
      backgroundColor="qz-color-surface-default"
    >
      <Text.LabelSmall align="center">
        {`Due ${formatDate(dueDate, 'MMM d')}`}
        {statement != null && ` for ${formatCurrency({ amount: statement })}`}
        {minimum != null && (
          <Text.ParagraphRegular color="qz-color-text-subtle">
            {` (${formatCurrency({ amount: minimum })} Min)`}
          </Text.ParagraphRegular>
        )}
      </Text.LabelSmall>
    </Box>
  );
}
