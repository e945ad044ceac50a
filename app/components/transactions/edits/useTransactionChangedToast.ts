/*
 * Follows up a saved change with a toast whose button depends on the rules that already affect the
 * transaction. Without such rules, the button counts the matching transactions and starts the flow
 * for creating the proposed rule. With at least one, it opens the existing rules instead, and the
 * proposed rule is not used. The rename and tag hooks call `show` after their mutation has
 * succeeded.
 */
import { useCallback } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast, type ToastOptions } from '~/component-library';
import { getNumMatchingTransactions } from '~/components/transactionRules/getNumMatchingTransactions';
import { useTransactionRulesUnifiedFlowNavigation } from '~/components/transactionRules/useTransactionRulesUnifiedFlowNavigation';
import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import type { FlatMatchRules, FlatOperation } from '~/models/transactionRules/FlatRule';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import {
  type UseTransactionChangedToast_TransactionFragment,
  UseTransactionChangedToast_TransactionFragmentDoc,
} from './UseTransactionChangedToast.generated';

type None = null | undefined;

interface Options {
  transaction:
    | FragmentType<typeof UseTransactionChangedToast_TransactionFragmentDoc>
    | UseTransactionChangedToast_TransactionFragment
    | None;
}

interface ShowOptions {
  /**
   * The rule that the toast offers to create, so that the user's change applies to similar
   * transactions, too.
   */
  newRule: { matchRules: FlatMatchRules; operation: FlatOperation };
  toastProps: Pick<ToastOptions, 'variant' | 'title'>;
}

interface Prompt {
  description: string;
  label: string;
  accessibilityLabel: string;
  act: () => void | Promise<void>;
}

/**
 * Returns a function that shows a toast after a change of a transaction. The toast offers to create
 * a rule for similar transactions, or to update the existing rules.
 */
export function useTransactionChangedToast({ transaction }: Options) {
  const { navigateToCreateTransactionRuleForTransactionUnifiedFlow: createRule } =
    useTransactionRulesUnifiedFlowNavigation();

  // Memoized because the callers list `show` among the dependencies of their own callbacks. A new
  // transaction object creates a new `show`, and thereby new callbacks there.
  const show = useCallback(
    ({ newRule, toastProps }: ShowOptions): void => {
      const data = getFragmentOrLegacyType<UseTransactionChangedToast_TransactionFragment, None>(
        UseTransactionChangedToast_TransactionFragmentDoc,
        transaction,
      );
      // A transaction that is not loaded counts as having no rules, so the toast then shows the
      // prompt for creating one.
      const transactionRuleIds = data?.transactionRuleNodeIds ?? [];
      const count = transactionRuleIds.length;

      const create: Prompt = {
        description: 'Create a rule to apply to matching transactions',
        label: '+ Rule',
        accessibilityLabel: 'Creates a new transaction rule for matching transactions',
        // Runs only when the button is pressed, so showing the toast does not request the count.
        // The count must arrive before the navigation, because it is passed along as part of the
        // rule.
        act: async () => {
          const numberMatchingTransactions = await getNumMatchingTransactions(newRule);
          trackEvent('TransactionRule Created From Toast');
          const rule = { ...newRule, numberMatchingTransactions };
          if (data) await createRule({ rule, transactionId: data.id });
        },
      };
      // With one rule the text reads "affected by 1 rule" and "update it", with three "affected by
      // 3 rules" and "update them". The ids go to the modal so that it receives the same rules
      // that were counted here.
      const update: Prompt = {
        description:
          `This transaction is affected by ${count} ${count === 1 ? 'rule' : 'rules'}. ` +
          `Would you like to update ${count === 1 ? 'it' : 'them'}?`,
        label: 'Update',
        accessibilityLabel: 'Updates the impacted transaction rules for this transaction',
        act: () =>
          void openModal(Route.AppModal_SettingsCategoriesAndTransactionRules, {
            mode: 'rules',
            modeParams: { transactionRuleIds },
          }),
      };
      const { description, label, accessibilityLabel, act } = count > 0 ? update : create;

      Toast.show({
        ...toastProps,
        description,
        action: {
          actionType: 'button',
          button: { label, accessibilityLabel, onPress: act },
        },
      });
    },
    [transaction, createRule],
  );
  return { show };
}
