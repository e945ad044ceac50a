import type { MatchRulesInput, RuleBoundInput } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import type { MatchRules } from './rules.ts';

const RANGES = [
  'absAmountBetween',
  'amountCreditBetween',
  'amountDebitBetween',
  'postedDateBetween',
] as const;

const isBound = ({ value }: RuleBoundInput) =>
  typeof value === 'string' ? value.length <= 40 : Number.isSafeInteger(value);

/** The criteria that were set. The ends of a range are free-form in the schema, so they are checked. */
export function toMatchRules({ v1 }: MatchRulesInput): MatchRules {
  for (const range of RANGES.map((name) => v1?.[name])) {
    if (range && ![range.min, range.max].every(isBound)) refuse('matchRules', 'Range is invalid');
  }
  return Object.fromEntries(Object.entries(v1 ?? {}).filter(([, value]) => value !== null));
}
