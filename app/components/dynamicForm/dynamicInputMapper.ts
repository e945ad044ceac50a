/*
 * Maps the field types of the service to the components that render them. The same entries serve
 * twice: `TheInput` renders them, and `dynamicFieldsToInputs` calls their `config` functions.
 */
import { Input } from '~/component-library';
import { CheckboxInput } from './CheckboxInput';
import type { DynamicField, FieldType } from './DynamicField';
import { MembershipAddressInput } from './MembershipAddressInput';

/**
 * `satisfies` demands an entry for each `FieldType` but keeps the exact component types, which
 * callers need for the props and `config`.
 */
export const dynamicInputMapper = {
  FieldTextConfig: Input.Text,
  FieldTextareaConfig: Input.Text,
  FieldEmailConfig: Input.Text.Email,
  FieldPasswordConfig: Input.Text.Password,
  FieldPhoneConfig: Input.Text.PhoneNumber,
  FieldNumberConfig: Input.Text.Numeric,
  FieldDateConfig: Input.DatePicker,
  FieldCheckboxConfig: CheckboxInput,
  FieldSelectConfig: Input.Select,
  FieldRadioConfig: Input.Radio,
  FieldAddressConfig: Input.Address,
  FieldMembershipAddressConfig: MembershipAddressInput,
} satisfies Record<FieldType, unknown>;

/** Returns undefined for a field type that this version of the app does not know yet. */
export const getDynamicInput = ({ config }: DynamicField) =>
  Object.hasOwn(dynamicInputMapper, config.type) ? dynamicInputMapper[config.type] : undefined;
