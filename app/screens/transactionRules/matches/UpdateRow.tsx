/*
 * Renders a matched transaction with its logo, name, date and amount, followed by a line for each
 * change the rule would make. The comparison itself happens in `describeChanges`, and the row only
 * prints the old and new texts it gets back. An empty result is shown as "No change", so the user
 * can tell that the rule matches without altering anything.
 */
import { Box, type ColorName, Row, Text } from '~/component-library';
import { TransactionRowIconLogo } from '~/components/transactions/row/TransactionRowIconLogo';
import type { RuleState } from '~/models/transactionRules/RuleState';
import { formatTransactionDate } from '~/utilities/dates/formatTransactionDate';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import { describeChanges } from './describeChanges';
import type { MatchingTransaction } from './useTransactionsMatchingRule';

interface Props {
  transaction: MatchingTransaction;
  rule: RuleState;
}

/**
 * Being ignored takes precedence over the sign, so an ignored transaction is subdued even if its
 * amount is negative. Otherwise -20 gets the success colour, while 0 and 20 get the default one.
 */
function getAmountColor({ ignoredFrom, amount }: MatchingTransaction): ColorName {
  if (ignoredFrom) return 'qz-color-text-subtle';
  return amount < 0 ? 'qz-color-text-semantic-success' : 'qz-color-text-default';
}

/** Shows a transaction and what the rule would change about it. */
export function UpdateRow({ transaction, rule }: Props) {
  // Contains each label at most once, which is why the label can serve as the React key below.
  const changes = describeChanges(transaction, rule.updates);
  return (
    <Row gap={2} ph={2.5} pv={1.5} bb={1} borderColor="qz-color-border-default">
      <TransactionRowIconLogo
        subscription={transaction.subscription}
        category={transaction.category}
      />
      <Box flex={1} gap={0.5}>
        <Row gap={2}>
          <Box flex={1}>
            <Text.LabelRegular weight="regular">{transaction.shortName}</Text.LabelRegular>
            <Text.ParagraphRegular color="qz-color-text-subtle">
              {formatTransactionDate(transaction.date)}
            </Text.ParagraphRegular>
          </Box>
          <Text.LabelRegular color={getAmountColor(transaction)}>
            {formatTransactionAmount({ amount: transaction.amount })}
          </Text.LabelRegular>
        </Row>
        {changes.map(({ label, from, to }) => (
          <Text.ParagraphRegular key={label} color="qz-color-text-subtle">
            {`${label}: ${from} → `}
            <Text.ParagraphRegular weight="medium">{to}</Text.ParagraphRegular>
          </Text.ParagraphRegular>
        ))}
        {changes.length === 0 && (
          <Text.ParagraphRegular color="qz-color-text-subtle">No change</Text.ParagraphRegular>
        )}
      </Box>
    </Row>
  );
}
