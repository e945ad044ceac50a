/*
 * Shows the chosen address as a form field that opens a picker instead of accepting typed text.
 * The picker receives `submitAddress`, which stores the place through `onChange`, closes the
 * picker and then asks for focus. The attached `config` describes the same field to the form: its
 * `toProps` supplies `formProps`, so the stored value and the validation error come back to the
 * component as props.
 */
import { useRef } from 'react';
import { Keyboard, type HostInstance } from 'react-native';
import {
  Icon,
  InputWrapper,
  Text,
  useRequestUpdateFocus,
  type FieldSpecification,
} from '~/component-library';
import { formatAddress } from '~/utilities/text/formatAddress';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { AddressValue } from '../address/AddressValue';
import type { MembershipAddressProps } from './InputProps';

type Value = AddressValue | null | undefined;

/**
 * Built by `toProps` in `config` below, so the two must change together.
 */
interface FormProps {
  value: Value;
  required: boolean;
  error: string | null;
  onChange: (place: AddressValue) => void;
}

interface Props extends MembershipAddressProps {
  formProps: FormProps;
  label?: string | undefined;
  placeholder?: string | undefined;
}

/**
 * Lets the user choose the branch of a company where they are a member, such as a gym. Opens a
 * separate screen.
 */
export function MembershipAddressInput({
  formProps: { value, required, error, onChange },
  label,
  placeholder,
  ids,
  serviceName,
  navigateToCancelSubscriptionNotCancellable,
}: Props) {
  const frame = useRef<HostInstance>(null);
  const requestUpdateFocus = useRequestUpdateFocus({ viewRef: frame });
  // The place is stored first. Focus is requested only once the promise of `closeAppModal`
  // resolves, because this field is on the screen behind the modal.
  const submitAddress = (place: AddressValue) => {
    onChange(place);
    Keyboard.dismiss();
    void closeAppModal(Route.AppModal_MembershipAddressInput).then(requestUpdateFocus);
  };
  // Without a value the text is the placeholder. An empty or missing placeholder becomes a space,
  // so that the line still has text in it.
  return (
    <InputWrapper
      ref={frame}
      label={label}
      error={error}
      required={required}
      indicator={<Icon name="chevronRight" />}
      shouldPositionAsLabel={Boolean((placeholder && label) || value || error)}
      accessibilityValue={{ text: value?.street }}
      focusInput={() =>
        void openModal(Route.AppModal_MembershipAddressInput, {
          submitAddress,
          navigateToCancelSubscriptionNotCancellable,
          ids,
          serviceName,
        })
      }
    >
      <Text.ParagraphLarge lineHeight={20} color={value ? undefined : 'qz-color-text-placeholder'}>
        {value ? formatAddress(value) : placeholder || ' '}
      </Text.ParagraphLarge>
    </InputWrapper>
  );
}

MembershipAddressInput.config = ({
  required,
  initialValue,
}: {
  /**
   * The error message for an empty field, not a flag. Undefined makes the field optional.
   */
  required?: string | undefined;
  initialValue?: Value;
}): FieldSpecification<Value, Value, FormProps> => ({
  serialize: (value) => value,
  deserialize: (value) => value,
  initialValue,
  validate: (value) => (value ? null : required || null),
  toProps: (field) => ({
    required: Boolean(required),
    value: field.value,
    error: field.error,
    // Clears the error at once, so the "is required" message goes away when a place is chosen and
    // not at the next submit.
    onChange: (place) => {
      field.updateError(null);
      field.update(place);
    },
  }),
});
