/*
 * Converts an amount condition to the values of an edit form and back. Reading asks
 * `getAmountPattern` which operation the two bounds stand for, and writing builds the bounds again
 * from the chosen operation. The text limits `Infinity` and `-Infinity` stay out of the form,
 * where they appear as null.
 */
import { type AmountPattern, getAmountPattern } from './getAmountPattern';
import type { RuleAmountFilter, RuleAmountType, RuleBound } from './RuleState';

export type AmountOperation = AmountPattern['kind'];

/** Amounts are in cents, or null while their field is empty. */
export interface AmountFormValues {
  type: RuleAmountType | null;
  operation: AmountOperation | null;
  amountGreaterThan: number | null;
  amountLessThan: number | null;
  amountExact: number | null;
}

/**
 * A missing condition starts the form at `exact`, but a condition that still lacks a number gives
 * null.
 */
export const opFilterToInitial = (filter: RuleAmountFilter | null): AmountOperation | null =>
  filter ? (getAmountPattern(filter)?.kind ?? null) : 'exact';

export function mapAmountFilterToFormData(filter: RuleAmountFilter | null): AmountFormValues {
  const toCents = (bound?: RuleBound) => (typeof bound?.value === 'number' ? bound.value : null);
  const operation = opFilterToInitial(filter);
  return {
    type: filter?.type ?? 'any',
    operation,
    amountGreaterThan: toCents(filter?.min),
    amountLessThan: toCents(filter?.max),
    amountExact: operation === 'exact' ? toCents(filter?.min) : null,
  };
}

/** Returns null until the user has entered all amounts that the operation needs. */
export function mapFormDataToAmountFilter(values: AmountFormValues): RuleAmountFilter | null {
  const { amountGreaterThan: lower, amountLessThan: upper, amountExact: exact } = values;
  // The flag applies to both ends. For example, `greaterThan` with 2000 gives 2000 to `Infinity`,
  // not inclusive.
  const ranges: Record<AmountOperation, [RuleBound['value'], RuleBound['value'], boolean]> = {
    greaterThan: [lower, 'Infinity', false],
    lessThan: ['-Infinity', upper, false],
    between: [lower, upper, true],
    exact: [exact, exact, true],
  };
  const [min, max, inclusive] = ranges[values.operation ?? 'exact'];
  // Compares with null, so that 0 cents counts as entered.
  if (min === null || max === null) return null;
  return {
    min: { value: min, inclusive },
    max: { value: max, inclusive },
    type: values.type ?? 'any',
  };
}
