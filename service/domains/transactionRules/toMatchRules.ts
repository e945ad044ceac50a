import type { ServiceContext } from '../../context.ts';
import type { MatchRulesInput } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { toNumber } from '../../support/days.ts';
import { requireCents, requireDay } from '../../validation.ts';
import { services } from '../services/rows.ts';
import type { MatchRules } from './rules.ts';

const RANGES = [
  'absAmountBetween',
  'amountCreditBetween',
  'amountDebitBetween',
  'postedDateBetween',
] as const;

const OPEN_ENDS: Record<string, number | undefined> = { '-Infinity': -Infinity, Infinity };

/** Converts the lower or upper limit of a range to a number, so that the two can be compared. */
function measure({ value }: { value: unknown }, isDay: boolean): number {
  if (typeof value === 'string' && Object.hasOwn(OPEN_ENDS, value)) return OPEN_ENDS[value]!;
  return isDay ? toNumber(requireDay('matchRules', value)) : requireCents('matchRules', value);
}

export function hasReversedRange(rules: MatchRules): boolean {
  const ends = RANGES.flatMap((name) => {
    const range = rules[name];
    return range
      ? [[range.min, range.max].map((end) => measure(end, name === 'postedDateBetween'))]
      : [];
  });
  if (rules.amountBetween) ends.push([rules.amountBetween.min, rules.amountBetween.max]);
  return ends.some(([min = 0, max = 0]) => min > max || min === Infinity || max === -Infinity);
}

const fold = (name: string) => name.trim().toLowerCase();

/**
 * Returns the criteria that are set. Checks the ends of ranges, because the schema allows any value
 * for them.
 */
export function toMatchRules(context: ServiceContext, { v1 }: MatchRulesInput): MatchRules {
  for (const name of RANGES) {
    const range = v1?.[name];
    if (range) for (const end of [range.min, range.max]) measure(end, name === 'postedDateBetween');
  }
  const isSet = (value: unknown) =>
    value !== null && !(Array.isArray(value) && value.length === 0) && value !== '';
  const entries = Object.entries(v1 ?? {}).map(([name, value]) => [
    name,
    typeof value === 'string' ? value.trim() : value,
  ]);
  const rules: MatchRules = Object.fromEntries(entries.filter(([, value]) => isSet(value)));
  if ((rules.transactionNameIs ?? rules.transactionNameContains ?? '').length > 255)
    refuse('matchRules', 'Name is too long');

  // The app sends the merchant's name along with its id. Removes the name from the criteria,
  // because banks write it in many ways.
  const merchant = services(context).get(rules.serviceIdIs ?? '');
  if (merchant && fold(rules.transactionNameIs ?? '') === fold(merchant.name))
    delete rules.transactionNameIs;
  return rules;
}

/** Returns the same text for criteria that differ only in their order or in capital letters. */
export const fingerprint = (rules: MatchRules): string =>
  JSON.stringify(rules, (_, value: unknown) => {
    if (typeof value === 'string') return value.toLowerCase();
    if (Array.isArray(value)) return value.map(String).sort();
    return value && typeof value === 'object'
      ? Object.fromEntries(Object.entries(value).sort(([a], [b]) => (a < b ? -1 : 1)))
      : value;
  });
