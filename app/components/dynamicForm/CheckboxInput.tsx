/*
 * Connects the library's checkbox to a form. The configuration produces the form props, the
 * component maps them onto the checkbox, and the type is derived from the configuration so that
 * the two cannot drift apart.
 */
import { Checkbox, Input, type CheckboxProps, type Field } from '~/component-library';

/** Adds the field's error message, because the props of `Input.Checkbox` do not contain it. */
function config(options?: Parameters<typeof Input.Checkbox.config>[0]) {
  const specification = Input.Checkbox.config(options);
  return {
    ...specification,
    // Must follow the spread, or the library's own `toProps` would replace it.
    toProps: (field: Field<boolean>) => ({ ...specification.toProps(field), error: field.error }),
  };
}

export type CheckboxFormProps = ReturnType<ReturnType<typeof config>['toProps']>;

/**
 * The two omitted props come from `formProps`, so a caller cannot set them separately.
 */
type Props = Omit<CheckboxProps, 'isChecked' | 'onChange'> & { formProps: CheckboxFormProps };

export function CheckboxInput({ formProps, ...props }: Props) {
  return <Checkbox {...props} isChecked={formProps.value} onChange={formProps.onChange} />;
}

CheckboxInput.config = config;
