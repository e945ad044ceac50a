/*
 * Joins the frame of a form field with the address text inside it. Pressing the frame calls
 * `focus` on `Address`, which opens the address screen. A saved address comes back through
 * `onChange` in `formProps`, and `onBlur` then calls `requestUpdateFocus` for the frame.
 */
import { useRef } from 'react';
import type { HostInstance } from 'react-native';
import type { ButtonVariant } from '../button/buttonThemeConfig';
import { useRequestUpdateFocus } from '../focus/useRequestUpdateFocus';
import { InputContext } from '../form/InputContext';
import { InputWrapper, type InputWrapperProps } from '../form/InputWrapper';
import { useInputIndicator } from '../form/useInputIndicator';
import { Address } from './Address';
import { addressInputConfig, type AddressFormProps } from './addressInputConfig';

/**
 * `required` and `error` are left out because they come from `formProps`, and `ref`, `children`
 * and `focusInput` because the field sets them itself.
 */
export interface AddressInputProps extends Omit<
  InputWrapperProps,
  'ref' | 'children' | 'required' | 'error' | 'focusInput' | 'textBoxID'
> {
  /**
   * The result of `toProps` in `addressInputConfig`.
   */
  formProps: AddressFormProps;
  /**
   * The title of the address screen. While the field contains an address, the screen has no title.
   */
  title?: string | undefined;
  saveButtonVariant?: ButtonVariant | undefined;
}

/**
 * `frameProps` is spread in the middle of the wrapper's props: a caller can replace
 * `accessibilityValue`, but not `ref`, `error`, `required` or `focusInput`, which follow it.
 */
function AddressField({ formProps, title, saveButtonVariant, ...frameProps }: AddressInputProps) {
  const { value, error, required, extraValidations, onChange } = formProps;
  const { label, placeholder } = frameProps;
  const frame = useRef<HostInstance>(null);
  const address = useRef<{ focus: () => void }>(null);
  // `Address` sets its icon through this context, but the wrapper around it draws the icon, so
  // both are connected here.
  const [indicator, context] = useInputIndicator();
  const requestUpdateFocus = useRequestUpdateFocus({ viewRef: frame });
  return (
    <InputContext value={context}>
      <InputWrapper
        indicator={indicator}
        shouldPositionAsLabel={Boolean((placeholder && label) || value || error)}
        accessibilityValue={{ text: value?.street }}
        {...frameProps}
        ref={frame}
        error={error}
        required={required}
        focusInput={() => address.current?.focus()}
      >
        <Address
          ref={address}
          title={value ? undefined : title}
          placeholder={placeholder}
          value={value}
          onChange={onChange}
          onBlur={requestUpdateFocus}
          saveButtonVariant={saveButtonVariant}
          extraValidations={extraValidations}
        />
      </InputWrapper>
    </InputContext>
  );
}

/** A form field for a postal address. Pressing it opens a screen to edit the address. */
export const AddressInput = /* @__PURE__ */ Object.assign(AddressField, {
  config: addressInputConfig,
});
