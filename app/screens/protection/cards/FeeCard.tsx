/*
 * Lists bank fees that may be refundable and lets the user open the refund modal for each. The
 * card is shown even when there are no fees, with a short text in place of the list. A fee with a
 * refund request already on record stays visible but can't be pressed.
 */
import { Box, ContentRow, InstitutionLogo, Text } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import {
  FeeCard_ViewerFragmentDoc as ViewerDocument,
  FeeItem_TransactionFragmentDoc as FeeDocument,
} from '../FendWell.generated';
import { CardBase } from './CardBase';

/**
 * Keys are the backend's names for transaction types. A missing type or one not listed here is
 * labelled 'Fee', so a new type still shows up with a sensible name.
 */
const LABELS = new Map([
  ['late_payment_fee', 'Late fee'],
  ['overdraft_fee', 'Overdraft fee'],
  ['insufficient_funds_fee', 'Insufficient funds fee'],
]);

function FeeItem({
  transaction,
  isFirst,
}: {
  transaction: FragmentType<typeof FeeDocument>;
  isFirst: boolean;
}) {
  const { amount, date, transactionType, account, feeRefundRequest } = getFragment(
    FeeDocument,
    transaction,
  );
  // May be undefined when the transaction has no account. The modal then opens without an
  // institution, because the spread below adds no `institutionId` key at all.
  const institution = account?.institution;
  const askForRefund = () =>
    void openModal(Route.AppModal_FeeRefunds, {
      ...(institution && { institutionId: institution.id }),
    });
  return (
    <Box bt={isFirst ? 0 : 1} borderColor="qz-color-border-default">
      {/* Removes the row's own margins, because the card already has margins. */}
      <Box mh={-3}>
        <ContentRow
          logo={<InstitutionLogo institution={institution} size={32} />}
          label={LABELS.get(transactionType?.name ?? '') ?? 'Fee'}
          description={`${formatWholeAmount(amount)} | ${formatDate(date, 'MMM d', 'MMM d, yyyy')}`}
          indicator={feeRefundRequest ? undefined : 'chevronRight'}
          onPress={feeRefundRequest ? undefined : askForRefund}
        />
      </Box>
    </Box>
  );
}

export function FeeCard({ viewer }: { viewer: FragmentType<typeof ViewerDocument> }) {
  // The first fee has no top border, so three fees get two dividers, both between rows.
  const { edges } = getFragment(ViewerDocument, viewer).refundableTransactions;
  return (
    <CardBase
      icon="accountBalance"
      title="Fee Refunds"
      description="We show you how to ask your bank for a fee back."
      averageSavings="Avg savings: $35 per year"
    >
      {edges.length === 0 ? (
        <Text.ParagraphRegular italic color="qz-color-text-subtle">
          No eligible bank fees currently
        </Text.ParagraphRegular>
      ) : (
        edges.map(({ node }, index) => (
          <FeeItem key={node.id} transaction={node} isFirst={index === 0} />
        ))
      )}
    </CardBase>
  );
}
