import { Box, ScreenFooter, ScreenLoader, ScrollBox, Text, Toast } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { isOutcomeUnknown } from '~/graphql/isOutcomeUnknown';
import type { RuleState } from '~/models/transactionRules/RuleState';
import { serializeRule } from '~/models/transactionRules/serializeRule';
import { saveTransactionRule } from '~/mutations/transactionRules/saveTransactionRule';
import { useBusy } from '~/utilities/react/useBusy';
import { useTransactionRulesState } from './useTransactionRulesState';
import { UpdateRow } from './matches/UpdateRow';
import { useTransactionsMatchingRule } from './matches/useTransactionsMatchingRule';

interface Props {
  /** Called once the rule is saved. */
  onConfirm: () => unknown;
}

function describeCount(count: number): string {
  if (count === 0) return 'No transactions match yet';
  return `${count.toLocaleString('en-US')} matching ${count === 1 ? 'transaction' : 'transactions'}`;
}

/**
 * Waits until the previous save has finished, because a new rule has no id until then. Without the
 * id, changing the rule and saving again would create a second rule.
 */
async function saveAfterLast({ waitForSave, ...rule }: RuleState): Promise<string | null> {
  const savedId = await waitForSave?.();
  const { data } = await saveTransactionRule(
    serializeRule({ ...rule, id: rule.id ?? savedId ?? null }),
  );
  return data?.saveTransactionRule?.transactionRule?.id ?? null;
}

export function ManageTransactionRuleConfirmScreen({ onConfirm }: Props) {
  const { state: rule, setRule } = useTransactionRulesState();
  const {
    transactions,
    numMatchingTransactions: count,
    isLoading,
    transactionsResultsLoader,
  } = useTransactionsMatchingRule(rule);
  const [isSaving, run] = useBusy();

  const save = async (): Promise<void> => {
    const saving = saveAfterLast(rule);
    const waitForSave = () =>
      saving.catch((error: unknown) =>
        // If the response to a new rule was lost, sends the rule again to get its id. The service
        // does not save it twice.
        isOutcomeUnknown(error) && !rule.id ? saveAfterLast(rule) : null,
      );
    setRule((current) => ({ ...current, waitForSave }));
    try {
      const id = await saving;
      // In demo mode, the app shows an alert instead of sending the request, so there is no data.
      if (!id) return;
      // Adds the id only to the saved rule, because the user may have started another rule during
      // the save.
      setRule((current) => (current.waitForSave === waitForSave ? { ...current, id } : current));
    } catch (error) {
      handleMutationError(error, {
        alertTitle: 'Unable to save rule',
        alertMessage: 'We couldn’t save your rule. Please try again.',
      });
      return;
    }
    await onConfirm();
    Toast.show({ variant: 'success', description: 'Your rule was saved.' });
  };

  return (
    <>
      <Box flex={1}>
        <ScreenLoader loading={isLoading} />
        {!isLoading && (
          <ScrollBox flex={1} focusable>
            <Box ph={2.5} pv={2} gap={0.5} bb={1} borderColor="qz-color-border-default">
              <Text.HeadingSmall accessibilityRole="header">
                {describeCount(count)}
              </Text.HeadingSmall>
              <Text.ParagraphRegular color="qz-color-text-subtle">
                {count === 0
                  ? 'The rule will update new ones as they arrive.'
                  : 'See what changes for each. The rule also updates new ones as they arrive.'}
              </Text.ParagraphRegular>
            </Box>
            {transactions.map((transaction) => (
              <UpdateRow key={transaction.id} transaction={transaction} rule={rule} />
            ))}
            {transactionsResultsLoader}
          </ScrollBox>
        )}
      </Box>
      <ScreenFooter
        hasBorder
        topButton={{ label: 'Save Rule', isLoading: isSaving, onPress: () => void run(save) }}
      />
    </>
  );
}
