/*
 * Keeps the form for a rule's amount filter and converts its content into a filter on each render.
 * The stored filter seeds the inputs once. After that, the typed amounts are parsed to cents and
 * combined with the selected type and operation. The result feeds `tempState`, decides whether
 * Done is disabled, and is what `handleSubmit` stores, so the shared rule state stays unchanged
 * until then.
 */
import { useState } from 'react';
import { Input, useForm } from '~/component-library';
import {
  mapAmountFilterToFormData,
  mapFormDataToAmountFilter,
} from '~/models/transactionRules/amountForm';
import { toCents } from '~/models/transactions/splits/splitRows';
import { useTransactionRulesState } from '../useTransactionRulesState';
import type { EditorProps } from './FilterEditor';

const TYPES = [
  {
    value: 'any',
    label: 'Any',
    description: 'Both credits and debits will match the rule criteria.',
  },
  {
    value: 'credit',
    label: 'Credit',
    description:
      'Only “money in” will match the rule criteria, e.g., income, refunds, or credit card payments.',
  },
  {
    value: 'debit',
    label: 'Debit',
    description:
      'Only “money out” will match the rule criteria, e.g., expenses, credit card charges, or transfers out of accounts.',
  },
] as const;

const OPERATIONS = [
  { value: 'exact', label: 'Exactly' },
  { value: 'lessThan', label: 'Less Than' },
  { value: 'greaterThan', label: 'Greater Than' },
  { value: 'between', label: 'Between' },
] as const;

const amountField = (initialValue: number | null) =>
  Input.Text.Currency.config({
    initialValue,
    allowNull: true,
    validateOnChange: false,
    validateOnBlur: false,
  });

/**
 * The keys also define which fields `read` accepts, so another amount input would need an entry
 * here.
 */
const NO_AMOUNTS = { amountExact: null, amountGreaterThan: null, amountLessThan: null };

export function useByAmountFormHook({ onDone }: EditorProps) {
  const { filter, setAmountFilter } = useTransactionRulesState();
  // The initializer runs on the first render only, so a later change of the stored filter does not
  // reset the inputs.
  const [initial] = useState(() => mapAmountFilterToFormData(filter.amount));
  const { formProps, values, updateValues } = useForm({
    inputs: {
      type: Input.Select.config({
        options: TYPES,
        required: 'Transaction type must be selected',
        initialValue: initial.type,
      }),
      operation: Input.Select.config({
        options: OPERATIONS,
        required: 'must select an operator',
        initialValue: initial.operation,
      }),
      amountExact: amountField(initial.amountExact),
      amountGreaterThan: amountField(initial.amountGreaterThan),
      amountLessThan: amountField(initial.amountLessThan),
    },
    onSubmit: () => {},
  });
  // Reads the typed text, because `values` contains null while the cents are incomplete, as in
  // "12.5".
  const read = (field: keyof typeof NO_AMOUNTS) => toCents(formProps[field].value.replace('$', ''));
  const amount = mapFormDataToAmountFilter({
    ...values,
    amountExact: read('amountExact'),
    amountGreaterThan: read('amountGreaterThan'),
    amountLessThan: read('amountLessThan'),
  });
  // `Number` makes the comparison numeric, as text would put "900" above "1000". A minimum of 5000
  // with a maximum of 2000 is reversed, while equal bounds are accepted.
  const isReversed =
    values.operation === 'between' &&
    amount !== null &&
    Number(amount.min.value) > Number(amount.max.value);

  return {
    formProps,
    values,
    isReversed,
    tempState: { amount },
    isDoneDisabled: amount === null || isReversed,
    clearAmounts: () => updateValues(NO_AMOUNTS),
    // Stores the filter without checking it, so the caller has to respect `isDoneDisabled`.
    handleSubmit: (): void => {
      setAmountFilter(amount);
      onDone();
    },
  };
}
