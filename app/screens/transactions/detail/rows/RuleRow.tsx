/*
 * Adapts `AddRow` to the number of rules that a transaction has.
 */
import { getRuleRowDescription } from '~/models/transactions/getRuleRowDescription';
import { AddRow } from './AddRow';
import type { AddRowProps } from './AddRowProps';

interface Props extends AddRowProps {
  ruleCount: number;
  border: boolean;
}

/**
 * With long names, 0 gives "Create Rule", 1 gives "Edit Rule" and 3 gives "Edit Rules". With short
 * names, 0 gives the plural "Rules".
 */
function getLabel(ruleCount: number, shortenedNames: boolean): string {
  const noun = ruleCount === 1 ? 'Rule' : 'Rules';
  if (shortenedNames) return noun;
  return ruleCount > 0 ? `Edit ${noun}` : 'Create Rule';
}

export const RuleRow = ({ ruleCount, ...row }: Props) => (
  <AddRow
    {...row}
    icon="offlineBolt"
    label={getLabel(ruleCount, row.shortenedNames)}
    description={getRuleRowDescription({
      ruleCount,
      showRulesInDescription: !row.shortenedNames,
    })}
    isRowActive={ruleCount > 0}
  />
);
