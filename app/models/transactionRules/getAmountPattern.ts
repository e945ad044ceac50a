import type { RuleRange } from './RuleState';

export type AmountPattern =
  | { kind: 'lessThan'; max: number }
  | { kind: 'greaterThan'; min: number }
  | { kind: 'exact' | 'between'; min: number; max: number };

/** The shape of an amount criterion; null while a number is missing from it. */
export function getAmountPattern(filter: RuleRange | null | undefined): AmountPattern | null {
  const min = filter?.min.value;
  const max = filter?.max.value;
  if (typeof min !== 'number') {
    return min === '-Infinity' && typeof max === 'number' ? { kind: 'lessThan', max } : null;
  }
  if (typeof max !== 'number') return max === 'Infinity' ? { kind: 'greaterThan', min } : null;
  return { kind: min === max ? 'exact' : 'between', min, max };
}
