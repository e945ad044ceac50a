/*
 * Joins a masked text field to a form and to the frame that shows its label, error and indicator.
 * Typed text goes from the inner field to the form, and comes back through `formProps` as the
 * value to show. The focus state is kept here because both sides need it: the inner field reports
 * focus and blur, and the frame places its label accordingly and can ask for focus itself.
 */
import { useId, useImperativeHandle, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { useRequestUpdateFocus } from '../focus/useRequestUpdateFocus';
import type { Indicator } from '../form/IndicatorOptions';
import { InputContext } from '../form/InputContext';
import { InputWrapper, type InputWrapperProps } from '../form/InputWrapper';
import { useInputIndicator } from '../form/useInputIndicator';
import { getClearInputIndicator } from './getClearInputIndicator';
import { runAfterPress } from './runAfterPress';
import { type TextFieldHandle, type TextFieldOptions, TextInputBase } from './TextInputBase';
import { textInputConfig, type TextFormProps } from './textInputConfig';
import type { TextInputType } from './TextInputType';

/**
 * Leaves out what `TextField` works out for the frame itself, so callers cannot set it. The keys
 * of `TextFieldOptions` are left out too, so that their types come from there alone.
 */
type FrameProps = Omit<
  InputWrapperProps,
  | 'ref'
  | 'children'
  | 'error'
  | 'isFocused'
  | 'focusInput'
  | 'shouldPositionAsLabel'
  | 'textBoxID'
  | 'accessibilityValue'
  | keyof TextFieldOptions
>;

export interface TextInputProps extends FrameProps, TextFieldOptions {
  formProps: TextFormProps;
  type?: TextInputType | undefined;
  showClearButton?: boolean | undefined;
  /** Called with the changed text, after the form has received it. */
  onUpdate?: ((text: string) => void) | undefined;
  onFocus?: (() => void) | undefined;
  onBlur?: (() => void) | undefined;
  /**
   * Focuses or blurs the field from outside, for example when the user finishes the previous field.
   */
  inputRefProp?: React.Ref<TextFieldHandle> | undefined;
  /** Replaces the built-in button for clearing the text or showing the password. */
  indicator?: Indicator;
}

function TextField({
  formProps,
  type = 'text',
  showClearButton = false,
  onUpdate,
  onFocus,
  onBlur,
  inputRefProp,
  ...others
}: TextInputProps) {
  const { label, placeholder, disabled } = others;
  const { value, error } = formProps;
  // With `??`, an explicit `required={false}` overrides the form's setting, which `||` would
  // ignore.
  const required = others.required ?? formProps.required;
  const id = useId();
  const frame = useRef<HostInstance>(null);
  const field = useRef<TextFieldHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [ownIndicator, context] = useInputIndicator();
  const requestUpdateFocus = useRequestUpdateFocus({ viewRef: frame });

  // The methods read `field.current` only when called, so the handle never needs to be rebuilt.
  useImperativeHandle(
    inputRefProp,
    () => ({ focus: () => field.current?.focus(), blur: () => field.current?.blur() }),
    [],
  );

  const clear = () => formProps.onChange('');
  // An indicator that the inner field sets through the context, such as the one for showing a
  // password, comes before the clear button. An `indicator` from the caller replaces either,
  // because `others` is spread after it.
  const indicator =
    ownIndicator ??
    (showClearButton ? getClearInputIndicator({ disabled, onPress: clear, label }) : null);

  // The order of the spreads decides which prop wins: `others` overrides `formProps`, and the
  // props written out after them override both. `shouldPositionAsLabel` is false only if a field
  // with a label has no placeholder, text, focus or error.
  return (
    <InputContext value={context}>
      <InputWrapper
        indicator={indicator}
        {...others}
        ref={frame}
        textBoxID={id}
        required={required}
        error={error}
        isFocused={isFocused}
        shouldPositionAsLabel={Boolean(
          (placeholder && label) || value || isFocused || error || !label,
        )}
        focusInput={() => {
          // Updates the frame at once. The inner field reports its focus only later, through
          // `runAfterRender`.
          setIsFocused(true);
          field.current?.focus();
        }}
      >
        <TextInputBase
          {...formProps}
          {...others}
          ref={field}
          id={id}
          type={type}
          value={value}
          required={required}
          hasLabel={Boolean(label)}
          maxLength={others.maxLength ?? formProps.maxLength}
          onChange={(text) => {
            formProps.onChange(text);
            onUpdate?.(text);
          }}
          onFocus={() => {
            setIsFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setIsFocused(false);
            onBlur?.();
            // Only the form's handler goes through `runAfterPress`. The focus state and the
            // caller's `onBlur` do not wait for it.
            if (formProps.onBlur) runAfterPress(formProps.onBlur);
            requestUpdateFocus();
          }}
        />
      </InputWrapper>
    </InputContext>
  );
}

/**
 * A text field for forms. Pass the result of `TextInput.config` to `useForm`, which then checks the
 * text.
 */
export const TextInput = /* @__PURE__ */ Object.assign(TextField, { config: textInputConfig });
