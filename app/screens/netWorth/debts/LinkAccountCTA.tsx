/*
 * Shows a link that offers to swap a manual debt for a linked account. A press looks for
 * replacements among the debts in `DebtsContext`: if there are some, a modal lists them, otherwise
 * the flow for connecting a new account starts at once. Both ways lead to a modal that calls
 * `onSelectAccount` for the choice, and both modals also get `onLinkNewAccount`, so the user can
 * start another connection from there.
 */
import { use } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, LinkInline, Text } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { handleMutationError } from '~/graphql/handleMutationError';
import { findReplacements } from '~/models/netWorth/debtRules';
import { replaceManualDebtWithLinkedAccount } from '~/mutations/netWorth/replaceManualDebtWithLinkedAccount';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { DebtRow_DebtFragment } from './DebtRow.generated';
import { DebtsContext } from './DebtsContext';

const HIT_SLOP = { top: 10, bottom: 10 };

/** Lets the user replace a manual debt with a linked account. */
export function LinkAccountCTA({ debt }: { debt: DebtRow_DebtFragment }) {
  const debts = use(DebtsContext);
  const { connectNewMasterAccount } = useConnectAccount();

  // Does nothing if either debt lacks an account ID. A rejected mutation is handed to
  // `handleMutationError`, so callers see a failure only if that handler throws.
  const onSelectAccount = async ({ accountNodeId }: DebtRow_DebtFragment) => {
    if (!debt.accountNodeId || !accountNodeId) return;
    await replaceManualDebtWithLinkedAccount({
      manualDebtNodeId: debt.accountNodeId,
      linkedAccountNodeId: accountNodeId,
    }).catch(handleMutationError);
  };
  const onLinkNewAccount = (): void =>
    void connectNewMasterAccount({
      shouldPromptForAnotherLink: false,
      shouldPromptForLinkedAccountUpdateFirst: true,
      institutionConnectPurpose: 'net_worth_debt',
      // The modal needs the ID of the new master account, so a success without one ends the flow
      // here.
      onSuccess: (linked) => {
        if (!linked?.masterAccountId) return;
        void openModal(Route.AppModal_GrowChooseNewlyLinkedAccount, {
          manualDebt: debt,
          masterAccountId: linked.masterAccountId,
          onSelectAccount,
          onLinkNewAccount,
        });
      },
    });
  const press = () => {
    trackEvent('Dizo Link Account Auto Track Tapped', { subtype: debt.type });
    // The debts come from context, so the component has to sit below a provider to find existing
    // accounts.
    const existingAccountOptions = findReplacements(debt, debts);
    if (existingAccountOptions.length === 0) onLinkNewAccount();
    else
      void openModal(Route.AppModal_GrowChooseExistingAccount, {
        existingAccountOptions,
        onLinkNewAccount,
        onSelectAccount,
      });
  };
  return (
    <Box pl={8} pb={2}>
      <LinkInline
        textType="CaptionRegular"
        hitSlop={HIT_SLOP}
        accessibilityLabel="Link account to track automatically"
        onPress={press}
      >
        <Text.WithLinkInline>Link account to track automatically</Text.WithLinkInline>
      </LinkInline>
    </Box>
  );
}
