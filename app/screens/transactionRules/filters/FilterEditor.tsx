import type { ReactNode } from 'react';
import { Box, Button, SectionHeader } from '~/component-library';
import { areFiltersEmpty } from '~/models/transactionRules/emptiness';
import type { RuleFilter, RuleState } from '~/models/transactionRules/RuleState';
import { useDebouncedValue } from '~/utilities/react/useDebouncedValue';
import { useStableValue } from '~/utilities/react/useStableValue';
import { useTransactionRulesState } from '../useTransactionRulesState';
import { MatchList } from '../matches/MatchList';
import { useTransactionsMatchingRule } from '../matches/useTransactionsMatchingRule';

export interface EditorProps {
  onDone: () => void;
}

interface Props extends EditorProps {
  /** The criterion that the user is editing. It becomes part of the rule when they press "Done". */
  draft: Partial<RuleFilter>;
  /** How long the preview waits for further input, in milliseconds. */
  delayMs: number;
  isDoneDisabled?: boolean | undefined;
  children: ReactNode;
}

function Preview({ rule }: { rule: RuleState }) {
  const matches = useTransactionsMatchingRule(rule, { isEssential: false });
  const count = matches.isLoading || matches.hasFailed ? 0 : matches.numMatchingTransactions;
  const emptyText = areFiltersEmpty(rule.filter)
    ? 'Enter a value above, and a preview of matching transactions will show here.'
    : 'We couldn’t find any matching transactions. Please try something else.';
  return (
    <>
      <SectionHeader
        label={`Preview ${count > 0 ? `(${count})` : ''}`}
        description="Based on all filters"
      />
      <MatchList matches={matches} emptyText={emptyText} />
    </>
  );
}

/** Shows the inputs of one criterion, and the transactions that the rule would match with it. */
export function FilterEditor({ draft, delayMs, isDoneDisabled, onDone, children }: Props) {
  const { state } = useTransactionRulesState();
  const previewed = useDebouncedValue(useStableValue(draft), delayMs);
  return (
    <>
      <Box ph={3} pt={2} pb={3} gap={2}>
        {children}
        <Button label="Done" isDisabled={isDoneDisabled} onPress={onDone} />
      </Box>
      <Preview rule={{ ...state, filter: { ...state.filter, ...previewed } }} />
    </>
  );
}
