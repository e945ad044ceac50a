/*
 * Renders a form field as a group of radio buttons, with an optional heading above and the form's
 * error below. The options, value, error and change handler arrive together in `formProps`. The
 * group has no state of its own: a press passes the value to the form, and the new choice shows
 * when `formProps` changes. `radioInputConfig` is attached to the component as `config`, so one
 * import gives both.
 */
import type { ControlProps } from '../control/ControlFrame';
import { Radio } from '../control/Radio';
import { FieldMessage } from '../form/FieldMessage';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import { radioInputConfig, type RadioFormProps } from './radioInputConfig';
import type { OptionValue } from './SelectOption';

export const radioInputMeta = {
  title: 'Design System Components/Form/RadioInput',
  owner: 'Design Systems',
} as const;

/**
 * `layout` reaches the buttons only together with `inlineLinks`.
 */
type SharedProps = Pick<
  ControlProps,
  'inlineLinks' | 'variant' | 'verticalAlign' | 'layout' | 'size'
>;

export interface RadioInputProps<Value extends OptionValue = OptionValue> extends SharedProps {
  formProps: RadioFormProps<Value>;
  label?: string | undefined;
  /** Called after the form has stored the new value. */
  onChange?: ((value: Value) => void) | undefined;
  /** The option that is shown as chosen while the form has no value. */
  initialValue?: Value | null | undefined;
  disabled?: boolean | undefined;
}

function RadioGroup<Value extends OptionValue>({
  formProps,
  label,
  onChange,
  initialValue,
  disabled,
  inlineLinks,
  layout,
  ...shared
}: RadioInputProps<Value>) {
  const { options, error } = formProps;
  // The fallback affects only the display and does not store `initialValue` in the form. Because
  // of `??`, a falsy form value such as 0 still counts as a choice.
  const value = formProps.value ?? initialValue ?? null;
  // Option values must be unique, because they serve as keys and decide which button is selected.
  // `JSON.stringify` keeps the keys of values such as 1 and '1' apart.
  return (
    <Box mt={2} accessibilityRole="radiogroup" accessibilityLabel={label}>
      {label ? (
        <Row mb={1} alignItems="center">
          <Text.LabelLarge weight="demibold">{label}</Text.LabelLarge>
        </Row>
      ) : null}
      <Box mv={2}>
        {options.map((option, index) => (
          <Radio
            key={`radio-option-${JSON.stringify(option.value)}`}
            mb={index < options.length - 1 ? 3 : 0}
            {...shared}
            {...(inlineLinks && { inlineLinks, layout })}
            isSelected={option.value === value}
            isDisabled={disabled}
            label={option.label}
            title={option.title}
            onPress={() => {
              formProps.onChange(option.value);
              onChange?.(option.value);
            }}
          />
        ))}
      </Box>
      {error ? <FieldMessage message={error} /> : null}
    </Box>
  );
}

/** A field that shows all of its options as radio buttons. */
export const RadioInput = /* @__PURE__ */ Object.assign(RadioGroup, { config: radioInputConfig });
