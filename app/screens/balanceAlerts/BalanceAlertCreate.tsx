/*
 * Opens the form for a new balance alert, filled in with a default account, the direction `below`
 * and $100. The account comes from a query, so a spinner shows until one is found. If the finished
 * query has no eligible account, a toast explains it and the screen closes. Saving sends the
 * form's values and closes the screen on success.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Spinner, Toast } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES } from '~/models/accounts/BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES';
import { canHaveBalanceAlert } from '~/models/accounts/canHaveBalanceAlert';
import { addBalanceAlert } from '~/mutations/balanceAlerts/addBalanceAlert';
import { BalanceAlertAccountFragmentDoc } from './BalanceAlertAccount.generated';
import { BalanceAlertCreateDocument } from './BalanceAlertCreate.generated';
import { BalanceAlertMain } from './BalanceAlertMain';
import type { BalanceAlertOpeners } from './BalanceAlertOpeners';
import type { BalanceAlertValues } from './BalanceAlertValues';

/**
 * Returns the user’s first checking account. Without one, returns their first savings account, or
 * else their first credit card.
 */
function getDefaultAccount<Item extends { customType?: string | null | undefined }>(
  accounts: readonly Item[],
): Item | undefined {
  // The order of the types decides, not the order of the accounts. With a savings account listed
  // before a checking account, the checking account still wins.
  for (const type of BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES) {
    const account = accounts.find(({ customType }) => customType === type);
    if (account) return account;
  }
  return undefined;
}

/**
 * Amounts are in cents: 10,000 / 100 = $100.
 */
const HUNDRED_DOLLARS = 10_000;

interface Props extends BalanceAlertOpeners {
  onRequestClose: () => void;
}

export function BalanceAlertCreate({ onRequestClose, ...openers }: Props) {
  const [{ data, fetching, stale }] = useQuery({
    query: BalanceAlertCreateDocument,
    isEssential: true,
  });
  const nodes = useMemoizedNodesFromConnection(data?.viewer?.allAccounts);
  const account = getDefaultAccount(
    getFragment(BalanceAlertAccountFragmentDoc, nodes).filter(canHaveBalanceAlert),
  );
  const [saving, setSaving] = useState(false);

  // An empty result counts only once it is final. While the query is fetching or its data is
  // stale, an eligible account may still arrive, and giving up then would close the screen too
  // early.
  const isImpossible = data !== undefined && !fetching && !stale && !account;
  // As an effect event, it uses the latest `onRequestClose` without being a dependency, so a new
  // callback does not repeat the toast and the tracking.
  const giveUp = useEffectEvent(() => {
    trackEvent('Balance Alert Error Creating Balance Alert', { is_error: true });
    Toast.show({
      variant: 'warning',
      title: 'Error Creating New Balance Alert',
      description: 'No Eligible Account',
    });
    onRequestClose();
  });
  useEffect(() => {
    if (isImpossible) giveUp();
  }, [isImpossible]);

  const save = async (values: BalanceAlertValues): Promise<void> => {
    setSaving(true);
    try {
      // The form works with a whole account, but the mutation takes its id, so the account is
      // separated from the other values.
      const { account: watched, ...alert } = values;
      await addBalanceAlert({ ...alert, accountId: watched.id });
      onRequestClose();
    } catch (error) {
      handleMutationError(error);
      // Reset on failure only, so the user can try again. After a success the screen is closing,
      // and staying in the saving state prevents a second alert from another press.
      setSaving(false);
    }
  };

  // Also covers the moment between finding no eligible account and the screen closing.
  if (!account) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Spinner />
      </Box>
    );
  }
  return (
    <BalanceAlertMain
      {...openers}
      account={account}
      direction="below"
      amount={HUNDRED_DOLLARS}
      active
      saving={saving}
      handleSave={save}
    />
  );
}
