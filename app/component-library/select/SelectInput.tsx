import { useRef, useState } from 'react';
import { type HostInstance, Keyboard, Platform } from 'react-native';
import { useRequestUpdateFocus } from '../focus/useRequestUpdateFocus';
import { InputContext } from '../form/InputContext';
import { InputWrapper, type InputWrapperProps } from '../form/InputWrapper';
import { useInputIndicator } from '../form/useInputIndicator';
import { Box } from '../primitives/Box';
import { Select, type SelectHandle, type SelectProps } from './Select';
import { selectInputConfig, type SelectFormProps } from './selectInputConfig';
import type { OptionValue } from './SelectOption';

type FrameProps = Omit<
  InputWrapperProps,
  'ref' | 'children' | 'required' | 'error' | 'isFocused' | 'focusInput' | 'textBoxID'
>;

type ContentProps = Pick<
  SelectProps,
  | 'title'
  | 'selectedColor'
  | 'selectedWeight'
  | 'selectedLabelColor'
  | 'optionSheetHeader'
  | 'optionSheetFooter'
>;

export interface SelectInputProps<Value extends OptionValue = OptionValue>
  extends FrameProps, ContentProps {
  formProps: SelectFormProps<Value>;
  disableClearingOfField?: boolean | undefined;
  /** Called after the form has stored the new value. */
  onChange?: ((value: Value | null) => void) | undefined;
  /**
   * Called instead of opening the options sheet, for example to open another screen. Call `done`
   * when the user has chosen.
   */
  onFocus?: ((done: () => void) => void) | undefined;
}

// The field needs a role only in browsers, where screen readers skip controls that have none.
const ROLE = Platform.OS === 'web' ? 'button' : 'none';

// As high as a line in a text field, so that select fields and text fields next to each other are
// aligned.
const TEXT_HEIGHT = 24;

function SelectField<Value extends OptionValue>({
  formProps,
  title,
  selectedColor,
  selectedWeight,
  selectedLabelColor,
  optionSheetHeader,
  optionSheetFooter,
  disableClearingOfField = false,
  onChange,
  onFocus,
  ...frameProps
}: SelectInputProps<Value>) {
  const { placeholder, disabled } = frameProps;
  const { value, options, required, error, showSelectedIcon } = formProps;
  const frame = useRef<HostInstance>(null);
  const select = useRef<SelectHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [indicator, context] = useInputIndicator();
  const requestUpdateFocus = useRequestUpdateFocus({ viewRef: frame });
  const chosen = options.find((option) => option.value === value);
  const inlineText = typeof chosen?.inlineLabel === 'string' ? chosen.inlineLabel : undefined;

  const leave = () => {
    setIsFocused(false);
    requestUpdateFocus();
  };
  const enter = () => {
    if (!select.current) return;
    setIsFocused(true);
    if (onFocus) onFocus(leave);
    else select.current.focus();
    Keyboard.dismiss();
  };

  return (
    <InputContext value={context}>
      <InputWrapper
        accessibilityRole={ROLE}
        accessibilityValue={{ text: chosen?.label || inlineText }}
        icon={
          showSelectedIcon && chosen?.icon ? (
            <Box mr={2} alignItems="center" justifyContent="center">
              {chosen.icon}
            </Box>
          ) : undefined
        }
        indicator={indicator}
        shouldPositionAsLabel={Boolean(chosen || placeholder)}
        {...frameProps}
        ref={frame}
        required={required}
        error={error}
        isFocused={isFocused}
        focusInput={enter}
      >
        <Select
          ref={select}
          height={TEXT_HEIGHT}
          value={value}
          title={title}
          options={options}
          placeholder={placeholder}
          disabled={disabled}
          selectedColor={selectedColor}
          selectedWeight={selectedWeight}
          selectedLabelColor={selectedLabelColor}
          optionSheetHeader={optionSheetHeader}
          optionSheetFooter={optionSheetFooter}
          required={required || disableClearingOfField}
          onChange={(next) => {
            formProps.onChange(next);
            onChange?.(next);
            setIsFocused(false);
          }}
          onBlur={leave}
        />
      </InputWrapper>
    </InputContext>
  );
}

/** A field whose value the user chooses in a sheet with options. */
export const SelectInput = /* @__PURE__ */ Object.assign(SelectField, {
  config: selectInputConfig,
});
