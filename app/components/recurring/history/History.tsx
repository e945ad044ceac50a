/*
 * Adds up the loaded transactions and describes the total and its time span in a sentence. The
 * count comes separately from the connection and only decides whether there is anything to sum up.
 */
import { Text } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { formatCurrency } from '~/utilities/money/formatCurrency';

import { getDateDifferenceText } from './getDateDifferenceText';
import { History_TransactionConnectionFragmentDoc } from './History.generated';

export type HistoryConnection = FragmentType<typeof History_TransactionConnectionFragmentDoc>;

interface Props {
  transactionConnection: HistoryConnection;
  transactionCount: number;
  manual?: boolean | undefined;
  isLiabilityAccount?: boolean | undefined;
}

/**
 * The comparison includes the limit itself, so a total of exactly 10,000 already loses its cents.
 */
const SMALLEST_WITHOUT_CENTS = 10_000;

/** Sums up the transactions in one line, such as "You've spent $120 over 5 months". */
export function History({ transactionConnection, transactionCount, ...charge }: Props) {
  if (transactionCount === 0) {
    return charge.manual ? (
      <Text.ParagraphRegular ph={3} color="qz-color-text-subtle">
        This bill was created manually, there is no transaction history to show.
      </Text.ParagraphRegular>
    ) : null;
  }

  const { edges } = getFragment(History_TransactionConnectionFragmentDoc, transactionConnection);
  const nodes = edges.map(({ node }) => node);
  // Transactions that are ignored everywhere add 0, but they still count for the time span below.
  const sum = nodes.reduce(
    (total, { amount, ignoredFrom }) => total + (ignoredFrom === 'everything' ? 0 : amount),
    0,
  );
  const size = Math.abs(sum);
  const shorten = size >= SMALLEST_WITHOUT_CENTS ? 'dollars' : null;
  // Positive amounts are expenses. For example, 50 and -80 give -30, which reads as "earned" 30.
  // The sign does not matter for a liability account, and a sum of 0 reads as "spent".
  const verb = charge.isLiabilityAccount ? 'paid' : sum < 0 ? 'earned' : 'spent';
  return (
    <Text.CaptionRegular ph={3} align="center" color="qz-color-text-subtle">
      {`You've ${verb} ${formatCurrency({ amount: size, shorten })} over ${getDateDifferenceText(nodes)}`}
    </Text.CaptionRegular>
  );
}
