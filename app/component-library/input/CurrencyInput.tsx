/*
 * Renders a money field whose text input type follows from `centsMode` in its form props, with
 * `allowed` as the default.
 */
import type { CentsMode } from './CentsMode';
import { type CurrencyFormProps, currencyInputConfig } from './currencyInputConfig';
import { TextInput, type TextInputProps } from './TextInput';
import type { TextInputType } from './TextInputType';

interface Props extends TextInputProps {
  formProps: CurrencyFormProps;
}

const TYPES: Record<CentsMode, TextInputType> = {
  allowed: 'currency',
  always: 'currencyAlwaysCents',
  never: 'currencyDollars',
};

/**
 * `props` is spread last, so a `type` given by the caller replaces the derived one.
 */
export const CurrencyInput = /* @__PURE__ */ Object.assign(
  (props: Props) => <TextInput type={TYPES[props.formProps.centsMode ?? 'allowed']} {...props} />,
  { config: currencyInputConfig },
);
