import { formatCurrency, type Shorten } from '~/utilities/money/formatCurrency';
import { formattedCurrencyToCents } from '~/utilities/money/formattedCurrencyToCents';
import type { FieldSpecification } from '../form/FieldSpecification';
import { autocompleteDollarAmount } from './autocompleteDollarAmount';
import type { CentsMode } from './CentsMode';
import type { TextFormProps } from './textInputConfig';

export interface CurrencyInputConfigOptions {
  /** The error message for a missing or invalid amount. Defaults to "Invalid amount". */
  required?: string | null | undefined;
  /** In cents, like `minimum` and `maximum`. */
  initialValue?: number | null | undefined;
  validateOnChange?: boolean | undefined;
  validateOnBlur?: boolean | undefined;
  minimum?: number | undefined;
  maximum?: number | undefined;
  validateBeforeSubmit?: boolean | undefined;
  /** Whether the field may stay empty. */
  allowNull?: boolean | undefined;
  centsMode?: CentsMode | undefined;
  extraValidate?: ((cents: number) => string | null | undefined | false) | undefined;
}

export interface CurrencyFormProps extends TextFormProps {
  centsMode?: CentsMode | undefined;
}

/** The largest amount that the API accepts, because it uses 32-bit integers. */
const LARGEST_CENTS = 2_147_483_647;

const HALF_TYPED_CENTS = /\d\.\d?$/;

/** Completes the cents once the user has finished typing: `$12.5` becomes `$12.50`. */
const complete = (text: string): string =>
  HALF_TYPED_CENTS.test(text) ? autocompleteDollarAmount(text, true) : text;

const SHORTEN: Record<CentsMode, Shorten | undefined> = {
  allowed: 'dollarsIfEven',
  always: undefined,
  never: 'dollars',
};

/**
 * Describes a money field to `useForm`. The field shows a formatted amount and reports it in cents.
 */
export function currencyInputConfig(
  options: CurrencyInputConfigOptions = {},
): FieldSpecification<number | null, string, CurrencyFormProps> {
  const { required, minimum, maximum = LARGEST_CENTS, allowNull, centsMode = 'allowed' } = options;
  const { extraValidate } = options;
  const write = (amount: number) => formatCurrency({ amount, shorten: SHORTEN[centsMode] });

  const validate = (cents: number | null, text = ''): string | null => {
    if (cents === null) {
      if (required) return required;
      // An optional field may be empty, but must not contain an incomplete amount, because
      // submitting would discard the amount.
      return allowNull && text === '' ? null : 'Invalid amount';
    }
    const problem = extraValidate?.(cents);
    if (problem) return problem;
    if (minimum !== undefined && cents < minimum) return `Must be at least ${write(minimum)}`;
    if (cents > maximum) return `Must be at most ${write(maximum)}`;
    return null;
  };

  return {
    serialize: (cents) => (cents === null ? '' : write(cents)),
    deserialize: formattedCurrencyToCents,
    complete,
    initialValue: options.initialValue ?? null,
    validate,
    validateBeforeSubmit: options.validateBeforeSubmit,
    isShownRounded: centsMode === 'never',
    toProps: (field) => ({
      value: field.value,
      error: field.error,
      required: Boolean(required),
      centsMode,
      onBlur: () => {
        const text = complete(field.value);
        if (text !== field.value) field.update(text);
        if (options.validateOnBlur === false) return;
        field.updateError(validate(formattedCurrencyToCents(text), text));
      },
      onChange: (text) => {
        if (options.validateOnChange !== false) {
          field.updateError(validate(formattedCurrencyToCents(text)));
        }
        field.update(text);
      },
    }),
  };
}
