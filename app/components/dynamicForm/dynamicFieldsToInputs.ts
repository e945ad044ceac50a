/*
 * Converts the service's field definitions into the input specifications that the form library
 * works with, keyed by field name. For each known field, the loop picks an initial value and
 * passes it with the config to the builder for that type. The builder first brings the untyped
 * value into the shape its input expects, then calls the `config` function of the component in
 * `dynamicInputMapper`. Unknown types are logged and left out, so one new type does not break the
 * form.
 */
import { DateTime } from 'luxon';
import type { FormInputs, PostalAddress } from '~/component-library';
import { logger } from '~/utilities/logger/logger';
import { stripLeading1FromPhoneNumber } from '~/utilities/text/stripLeading1FromPhoneNumber';
import {
  readFields,
  type DynamicField,
  type DynamicValues,
  type FieldType,
  type FormField,
} from './DynamicField';
import { dynamicInputMapper as kinds, getDynamicInput } from './dynamicInputMapper';

export interface DynamicFormOptions {
  /** Values that the screen already knows, for fields that the service sends without a value. */
  supplementaryDefaults?: DynamicValues | undefined;
}

type Build = (
  config: DynamicField['config'],
  required: string | undefined,
  initial: unknown,
) => FormInputs[string];

/**
 * Booleans, objects and null give undefined, so an unsuitable value leaves the input without an
 * initial text.
 */
const toText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

/**
 * `typeof null` is "object", so null passes through unchanged. A string such as "Elm St" or a
 * missing value becomes null.
 */
const toAddress = (value: unknown) =>
  typeof value === 'object' ? (value as PostalAddress | null) : null;

/**
 * "1980-01-02" becomes "01/02/1980". Text that is not an ISO date, such as "soon", is kept as it
 * is, and a missing value stays undefined.
 */
function toShownDate(value: unknown) {
  const date = DateTime.fromISO(toText(value) ?? '');
  return date.isValid ? date.toFormat('MM/dd/yyyy') : toText(value);
}

const text =
  (
    type: 'FieldTextConfig' | 'FieldEmailConfig' | 'FieldPasswordConfig' | 'FieldPhoneConfig',
  ): Build =>
  ({ minLength, maxLength }, required, initial) =>
    kinds[type].config({
      required,
      initialValue: toText(initial),
      minLength: minLength ?? undefined,
      maxLength: maxLength ?? undefined,
    });

const choice =
  (type: 'FieldSelectConfig' | 'FieldRadioConfig'): Build =>
  ({ options }, required, initial) =>
    kinds[type].config({ required, initialValue: toText(initial), options: options ?? [] });

/**
 * The `Record` type makes the compiler demand a builder for a newly added `FieldType`.
 */
const BUILDERS: Record<FieldType, Build> = {
  FieldTextConfig: text('FieldTextConfig'),
  FieldTextareaConfig: text('FieldTextConfig'),
  FieldEmailConfig: text('FieldEmailConfig'),
  FieldPasswordConfig: text('FieldPasswordConfig'),
  FieldPhoneConfig: (config, required, initial) =>
    text('FieldPhoneConfig')(config, required, stripLeading1FromPhoneNumber(toText(initial) ?? '')),
  FieldNumberConfig: ({ minLength, preserveZeros }, required, initial) =>
    kinds.FieldNumberConfig.config({
      required,
      initialValue: toText(initial),
      minLength: minLength ?? undefined,
      preserveZeros: preserveZeros ?? undefined,
    }),
  FieldDateConfig: ({ maximumDate }, required, initial) =>
    kinds.FieldDateConfig.config({
      required,
      initialValue: toShownDate(initial),
      maxDate: maximumDate ?? undefined,
    }),
  // Only a real `true` ticks the box; the string "yes" does not.
  FieldCheckboxConfig: (_, required, initial) =>
    kinds.FieldCheckboxConfig.config({ required, initialValue: initial === true }),
  FieldSelectConfig: choice('FieldSelectConfig'),
  FieldRadioConfig: choice('FieldRadioConfig'),
  FieldAddressConfig: (_, required, initial) =>
    kinds.FieldAddressConfig.config({ required, initialValue: toAddress(initial) }),
  FieldMembershipAddressConfig: (_, required, initial) =>
    kinds.FieldMembershipAddressConfig.config({ required, initialValue: toAddress(initial) }),
};

export function dynamicFieldsToInputs(
  fields: readonly FormField[],
  opts?: DynamicFormOptions,
): FormInputs {
  const inputs: FormInputs = {};
  for (const field of readFields(fields)) {
    const { name, label, config } = field;
    // Without this check, the lookup in `BUILDERS` would give undefined for an unknown type, and
    // calling it would throw.
    if (!getDynamicInput(field)) {
      logger.error(`Not configuring unknown type of FormInput: ${config.type}`);
      continue;
    }
    // The first value that is not null or undefined wins, so false and an empty string count as
    // values. With the default "Ann", the initial value "Bob" and the supplementary "Cid", the
    // input starts with "Ann". If two fields have the same name, the later one replaces the
    // earlier one.
    inputs[name] = BUILDERS[config.type](
      config,
      field.required ? `${label} is required` : undefined,
      config.defaultValue ?? config.initialValue ?? opts?.supplementaryDefaults?.[name],
    );
  }
  return inputs;
}
