/*
 * Renders one field of a dynamic form with the input that matches its type. Types that need props
 * of their own have a case in the switch; the remaining, text-like types share the default branch,
 * which looks up the component in `dynamicInputMapper`. The form state in `formProps` goes to
 * whichever input is chosen, while `inputProps` adds what the screen knows about particular types.
 */
import { DateTime } from 'luxon';
import { Platform } from 'react-native';
import { Input } from '~/component-library';
import { CheckboxField } from './CheckboxField';
import { isDynamicFieldType, type DynamicField, type FieldType } from './DynamicField';
import { dynamicInputMapper } from './dynamicInputMapper';
import { getInputInfoIconIndicator } from './InputInfoIcon';
import type { InputProps } from './InputProps';
import { MembershipAddressInput } from './MembershipAddressInput';

interface Props {
  item: DynamicField;
  formProps: unknown;
  inputProps: InputProps;
}

export function TheInput({ item, formProps, inputProps }: Props) {
  const { label, config } = item;
  // A text area uses the same component as a plain text field, so this check decides whether it is
  // `multiline`.
  const isPairType = (type: FieldType) => isDynamicFieldType(item, [type]);
  // The cast is safe, because the field's type determines both `formProps` and the input.
  const common = { label, formProps: formProps as never };
  const placeholder = config.placeholder ?? undefined;

  switch (config.type) {
    case 'FieldCheckboxConfig':
      return (
        <CheckboxField item={item} formProps={common.formProps} layout={inputProps.checkbox} />
      );
    case 'FieldDateConfig': {
      // Luxon reads a date without an offset in its default zone, normally that of the device, so
      // "2030-05-01" becomes local midnight on May 1.
      const maxDate = config.maximumDate
        ? DateTime.fromISO(config.maximumDate).toJSDate()
        : undefined;
      return <Input.DatePicker {...common} placeholder={placeholder} maxDate={maxDate} />;
    }
    // The screen's address props are spread last, so they win over the field's placeholder.
    case 'FieldAddressConfig':
      return <Input.Address {...common} placeholder={placeholder} {...inputProps.address} />;
    case 'FieldMembershipAddressConfig':
      // The ids and the service name come from the screen, not from the field, so a screen whose
      // form has such a field must pass them.
      if (!inputProps.membershipAddress) {
        throw new Error('cannot render MembershipAddress without inputProps.membershipAddress');
      }
      return <MembershipAddressInput {...common} {...inputProps.membershipAddress} />;
    case 'FieldSelectConfig':
      return <Input.Select {...common} title={label} />;
    case 'FieldRadioConfig':
      return <Input.Radio {...common} />;
    case 'FieldPasswordConfig':
      return (
        <Input.Text.Password
          {...common}
          returnKeyType="done"
          // The user enters their password for another company here. Browsers ignore "off" and
          // would fill in this app's password. On Android, "new-password" would offer to generate a
          // password.
          autoComplete={Platform.OS === 'android' ? 'off' : 'new-password'}
          placeholder={placeholder}
          resetPasswordUrl={config.resetPasswordUrl ?? inputProps.password?.resetPasswordUrl}
        />
      );
    // Text, text area, e-mail, phone and number fields get here. The type must be a key of the
    // mapper, because React throws when it has to render an undefined component.
    default: {
      const TextField = dynamicInputMapper[config.type];
      return (
        <TextField
          {...common}
          {...(config.info && { indicator: getInputInfoIconIndicator(config.info) })}
          returnKeyType="done"
          placeholder={placeholder}
          maxLength={config.maxLength ?? undefined}
          multiline={isPairType('FieldTextareaConfig')}
        />
      );
    }
  }
}
