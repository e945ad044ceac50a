/*
 * Assembles the bottom part of the detail screen from a platform pill, a link to a paired
 * transaction, and either a delete button or the bank's details. What appears depends on `manual`,
 * on the split parent and on which fields have a value. Pressing the paired transaction changes
 * the params of the current screen instead of opening a new one.
 */
import { Box, Button, Text } from '~/component-library';
import { SubscriptionPlatformPill } from '~/components/recurring/SubscriptionPlatformPill';
import { getOriginalDescription } from '~/models/transactions/getOriginalDescription';
import { useHandleDelete } from '../actions/useHandleDelete';
import type { TransactionDetail_TransactionFragment } from '../TransactionDetail.generated';
import type { TransactionNavigation } from '../TransactionNavigation';
import { AccountLink } from './AccountLink';
import { PairedTransactionButton } from './PairedTransactionButton';
import { TransactionDates } from './TransactionDates';

interface Props extends Pick<TransactionNavigation, 'setNavigationParams'> {
  transaction: TransactionDetail_TransactionFragment;
  /**
   * Affects the statement description only; the account and the dates do not depend on it.
   */
  showDescription: boolean;
}

/**
 * Shows the bank's data about a transaction, such as its account. For a manual transaction, shows a
 * "Delete" button instead.
 */
export function TransactionFooter({ transaction, setNavigationParams, showDescription }: Props) {
  const { manual, longName, subscription, splitParentTransaction } = transaction;
  const handleDelete = useHandleDelete(transaction);
  // The two conditions on `manual` do not cover everything: a manual transaction with a split
  // parent gets neither the delete button nor the bank's details. An empty `longName` drops the
  // statement description together with its caption.
  return (
    <Box alignItems="center" gap={2.5} ph={3} pv={3}>
      {subscription?.platform && <SubscriptionPlatformPill platform={subscription.platform} />}
      <PairedTransactionButton
        transaction={transaction}
        onPress={(transactionId) =>
          // Clears `isIncome`, because money that enters one account of a transfer leaves the
          // other.
          setNavigationParams({ transactionId, showRelated: true, isIncome: undefined })
        }
      />
      {manual && !splitParentTransaction && (
        <Button variant="secondary" label="Delete" onPress={handleDelete} />
      )}
      {!manual && (
        <>
          <AccountLink transaction={transaction} />
          {showDescription && longName !== '' && (
            <Box alignItems="center" gap={0.5}>
              <Text.CaptionRegular weight="demibold">Statement Description</Text.CaptionRegular>
              <Text.Monospace size="small" align="center">
                {getOriginalDescription(longName)}
              </Text.Monospace>
            </Box>
          )}
          <TransactionDates transaction={transaction} />
        </>
      )}
    </Box>
  );
}
