import { formatCurrency, type Shorten } from '~/utilities/money/formatCurrency';
import { formattedCurrencyToCents } from '~/utilities/money/formattedCurrencyToCents';
import type { FieldSpecification } from '../form/FieldSpecification';
import { autocompleteDollarAmount } from './autocompleteDollarAmount';
import type { CentsMode } from './CentsMode';
import type { TextFormProps } from './textInputConfig';

export interface CurrencyInputConfigOptions {
  /** The message where there is no amount. */
  required?: string | null | undefined;
  /** In cents, as are the bounds. */
  initialValue?: number | null | undefined;
  validateOnChange?: boolean | undefined;
  validateOnBlur?: boolean | undefined;
  minimum?: number | undefined;
  maximum?: number | undefined;
  validateBeforeSubmit?: boolean | undefined;
  /** The field may stay empty. */
  allowNull?: boolean | undefined;
  centsMode?: CentsMode | undefined;
  extraValidate?: ((cents: number) => string | null | undefined | false) | undefined;
}

export interface CurrencyFormProps extends TextFormProps {
  centsMode?: CentsMode | undefined;
}

/** More than any service counts. */
const LARGEST_CENTS = 2_147_483_647;

const HALF_TYPED_CENTS = /\d\.\d?$/;

/** Someone who is done with "$12.5" has finished an amount. */
const complete = (text: string): string =>
  HALF_TYPED_CENTS.test(text) ? autocompleteDollarAmount(text, true) : text;

const SHORTEN: Record<CentsMode, Shorten | undefined> = {
  allowed: 'dollarsIfEven',
  always: undefined,
  never: 'dollars',
};

/** How a money field is set up: shows text, reports whole cents. */
export function currencyInputConfig(
  options: CurrencyInputConfigOptions = {},
): FieldSpecification<number | null, string, CurrencyFormProps> {
  const { required, minimum, maximum = LARGEST_CENTS, allowNull, centsMode = 'allowed' } = options;
  const { extraValidate } = options;
  const write = (amount: number) => formatCurrency({ amount, shorten: SHORTEN[centsMode] });

  const validate = (cents: number | null, text = ''): string | null => {
    if (cents === null) {
      if (required) return required;
      // A field that may stay empty must not lose an amount that was half typed.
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
