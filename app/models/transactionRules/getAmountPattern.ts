import type { RuleRange } from './RuleState';

export type AmountPattern =
  | { kind: 'lessThan'; max: number }
  | { kind: 'greaterThan'; min: number }
  | { kind: 'exact' | 'between'; min: number; max: number };

/**
 * Returns the type of an amount condition, with its numbers. Returns null while a number is
 * missing.
 */
export function getAmountPattern(filter: RuleRange | null | undefined): AmountPattern | null {
  const min = filter?.min.value;
  const max = filter?.max.value;
  if (typeof min !== 'number') {
    return min === '-Infinity' && typeof max === 'number' ? { kind: 'lessThan', max } : null;
  }
  if (typeof max !== 'number') return max === 'Infinity' ? { kind: 'greaterThan', min } : null;
  return { kind: min === max ? 'exact' : 'between', min, max };
}
