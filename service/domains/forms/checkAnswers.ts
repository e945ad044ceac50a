/*
 * Checks the answers to a form against its field definitions and returns those to store. Each
 * field is tested for presence, then for its own type in `fits`, then against the answer it must
 * not repeat. The first failure refuses the form.
 */
import { refuse } from '../../support/change.ts';
import { requireDay } from '../../validation.ts';
import type { FormField } from './field.ts';

export type Answers = Record<string, unknown>;

const isRecord = (value: unknown): value is Answers =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * An unticked checkbox counts as empty, but the number 0 is an answer.
 */
const isEmpty = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === false ||
  (typeof value === 'string' && !value.trim());

const isText = (value: unknown): value is string | number =>
  typeof value === 'string' || typeof value === 'number';

function fits({ id, mobileConfig: config }: FormField, value: unknown): boolean {
  switch (config.__typename) {
    case 'FieldCheckboxConfig':
      return value === true;
    case 'FieldAddressConfig':
    case 'FieldMembershipAddressConfig':
      return (
        isRecord(value) &&
        ['street', 'city', 'state', 'zip'].every(
          (part) => typeof value[part] === 'string' && value[part],
        )
      );
    case 'FieldSelectConfig':
    case 'FieldRadioConfig':
      // The comparison is strict, so the number 5 does not match the option '5'.
      return config.options?.some((option) => option.value === value) ?? false;
    case 'FieldDateConfig':
      return requireDay(id, value) <= (config.maximumDate ?? '9999');
    default: {
      // A number is measured by its digits, so 1250 has length 4. Other types get -1, which is
      // below the default minimum of 1.
      const length = isText(value) ? String(value).length : -1;
      return length >= (config.minLength ?? 1) && length <= (config.maxLength ?? 2000);
    }
  }
}

/**
 * Refuses missing and invalid answers. Returns the answers to store, without passwords and unknown
 * fields.
 */
export function checkAnswers(fields: FormField[], given: unknown): Answers {
  const answers = new Map(Object.entries(isRecord(given) ? given : {}));
  const kept: Answers = {};
  for (const field of fields) {
    const { id, label, required, cannotMatchFieldId } = field;
    const value = answers.get(id);
    if (isEmpty(value)) {
      if (required) refuse(id, `${label} is required`);
      continue;
    }
    if (!fits(field, value)) refuse(id, `${label} is invalid`);
    const other = answers.get(cannotMatchFieldId ?? '');
    // The other answer comes from the given ones, so passwords are compared too. As text, 1234
    // equals '1234'.
    if (isText(value) && isText(other) && String(value) === String(other)) {
      refuse(id, `${label} must not repeat another answer`);
    }
    if (field.mobileConfig.__typename !== 'FieldPasswordConfig') kept[id] = value;
  }
  return kept;
}
