/*
 * Describes the conditions of a rule for display. The amount is the involved part:
 * `getAmountPattern` first reduces its bounds to a kind, which then selects the wording. A
 * condition that is not set or not complete gets no label instead of a partial one.
 */
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { getAmountPattern } from './getAmountPattern';
import type { RuleAmountFilter, RuleBound, RuleFilter } from './RuleState';

const OPERATIONS = { EQ: 'Exactly Matches', LIKE: 'Contains' } as const;
const TYPE_WORDS = { any: 'Is', credit: 'Is Credit', debit: 'Is Debit' } as const;

/**
 * Takes cents, so 2000 is shown as $20.00.
 */
const money = (amount: number) => formatCurrency({ amount });
const orEqual = ({ inclusive }: RuleBound) => (inclusive ? ' of Equal to' : '');

function describeAmount(filter: RuleAmountFilter): string | undefined {
  const pattern = getAmountPattern(filter);
  const lead = TYPE_WORDS[filter.type];
  // For example, a credit from 5000 to `Infinity`, not inclusive, gives `Is Credit Greater Than
  // $50.00`.
  switch (pattern?.kind) {
    case 'lessThan':
      return `${lead} Less Than${orEqual(filter.max)} ${money(pattern.max)}`;
    case 'greaterThan':
      return `${lead} Greater Than${orEqual(filter.min)} ${money(pattern.min)}`;
    case 'exact':
      return `${lead} ${money(pattern.min)}`;
    case 'between':
      return `${lead} Between ${money(pattern.min)} and ${money(pattern.max)}`;
    // Reached when the pattern is null, which happens while an amount is still empty.
    default:
      return undefined;
  }
}

/**
 * Returns a label even if the account was unlinked, because the rule still applies only to this
 * account.
 */
function describeAccount({ val, meta }: RuleFilter['accounts']): string | undefined {
  // Names only the first account, even if the condition lists several.
  if (meta?.[0]) return `Is ${meta[0].name}`;
  return val?.length ? 'Is no longer linked' : undefined;
}

/** Describes each condition in a few words. Conditions that are not set are undefined. */
export function getFilterLabels({ name, date, accounts, amount }: RuleFilter) {
  const after = date?.min.value;
  return {
    name: name.op && name.val ? `${OPERATIONS[name.op]} ${name.val}` : undefined,
    date: typeof after === 'string' ? `After ${formatDate(after, 'MMM d, yyyy')}` : undefined,
    accounts: describeAccount(accounts),
    amount: amount ? describeAmount(amount) : undefined,
  };
}
