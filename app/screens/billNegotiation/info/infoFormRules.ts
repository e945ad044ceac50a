import {
  readFields,
  type DynamicValues,
  type FormField,
} from '~/components/dynamicForm/DynamicField';

/** Removes the questions that photos of the bill already answer. */
export function withoutPhotographed(fields: readonly FormField[], hasPhotos: boolean) {
  const read = readFields(fields);
  return fields.filter((_, index) => !(hasPhotos && read[index]?.skipIfBillPhotoPresent));
}

const toText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

/**
 * Returns an error message for each field that repeats another field's answer, if the two answers
 * must differ.
 */
export function findRepeatedAnswers(
  fields: readonly FormField[],
  values: DynamicValues,
): Record<string, string> {
  const all = readFields(fields);
  const messages: Record<string, string> = {};
  for (const { name, label, cannotMatchFieldName } of all) {
    const other = all.find((field) => field.name === cannotMatchFieldName);
    const text = toText(values[name]);
    if (other && text && text === toText(values[other.name]))
      messages[name] = `${label} cannot be the same as ${other.label}`;
  }
  return messages;
}
