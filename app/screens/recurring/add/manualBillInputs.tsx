/*
 * Defines the inputs of the manual bill forms. Each input component carries a `config` function
 * that builds its validation and initial value; a form calls that first and passes the resulting
 * form props to the component. Keeping the two together gives every form that uses an input the
 * same limits.
 */
import { DateTime } from 'luxon';
import type { ComponentProps, ReactNode } from 'react';
import { Box, Input } from '~/component-library';
import type { SelectFormProps } from '~/component-library/select/selectInputConfig';
import {
  MONTHLY_FREQUENCY,
  SUBSCRIPTION_FREQUENCIES,
} from '~/models/recurring/SUBSCRIPTION_FREQUENCIES';

export const NAME_MAX_LENGTH = 255;
/**
 * Spread before the props in both date inputs, so a prop of the same name would win.
 */
export const DATE_LOOK = { format: 'MM/dd/yyyy', indicator: null, allowFutureDates: true };

const required = 'Required';
/** In cents. The API cannot return much larger amounts, because it uses 32-bit integers. */
const LARGEST_AMOUNT = 999_999_999;

interface Initial<Value> {
  initialValue?: Value | null | undefined;
}

type AmountProps = Pick<ComponentProps<typeof Input.Text.Currency>, 'formProps' | 'onBlur'>;
type DateProps = Pick<ComponentProps<typeof Input.Date>, 'formProps'>;

export function ManualBillAmountInput(props: AmountProps) {
  return <Input.Text.Currency label="Amount" placeholder="$0" {...props} />;
}
// Amounts are whole cents, so the accepted range runs from $0.01 to $9,999,999.99.
ManualBillAmountInput.config = ({ initialValue }: Initial<number> = {}) =>
  Input.Text.Currency.config({ initialValue, required, minimum: 1, maximum: LARGEST_AMOUNT });

export function ManualBillScheduleInput(props: { formProps: SelectFormProps<number> }) {
  return <Input.Select label="Schedule" title="Set schedule" {...props} />;
}
// The monthly default replaces only a missing value. An explicit null stays null, and the field
// then starts without that default.
ManualBillScheduleInput.config = ({ initialValue = MONTHLY_FREQUENCY }: Initial<number> = {}) =>
  Input.Select.config({ options: SUBSCRIPTION_FREQUENCIES, initialValue, required });

/**
 * Makes a `config` function whose earliest day lies `days` after today. Today is read on each
 * call, not when the module loads, so an app left open overnight gets the new day. On March 31, a
 * value of 1 gives April 1.
 */
const fromDay =
  (days: number) =>
  ({ initialValue }: Initial<string> = {}) =>
    Input.Date.config({
      initialValue,
      required,
      minDate: DateTime.now().plus({ days }).toISODate(),
    });

export function ManualBillStartDateInput(props: DateProps) {
  return <Input.Date label="Next bill due" {...DATE_LOOK} {...props} />;
}
// Zero days ahead: a bill may be due today.
ManualBillStartDateInput.config = fromDay(0);

export function ManualBillReminderDateInput(props: DateProps) {
  return <Input.Date label="Bill Date" {...DATE_LOOK} {...props} />;
}
// One day ahead: the earliest choice is tomorrow.
ManualBillReminderDateInput.config = fromDay(1);

export const ManualBillInputsContainer = ({ children }: { children: ReactNode }) => (
  <Box flexGrow={1} gap={2}>
    {children}
  </Box>
);
