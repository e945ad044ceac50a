/*
 * Describes a category field to a form: its first value, its validation and the props for the
 * input. The value is a category id, or null if nothing is chosen, and undefined is turned into
 * null.
 */
import type { FieldSpecification } from '~/component-library';

type CategoryFilter = (category: { id: string; label: string }) => boolean;

interface Options {
  /** The error message if no category is chosen. If missing, the field is optional. */
  required?: string | undefined;
  initialValue?: string | null | undefined;
  categoryFilter?: CategoryFilter | undefined;
}

export interface CategoryFormProps {
  value: string | null;
  required?: boolean | undefined;
  error?: string | null | undefined;
  categoryFilter?: CategoryFilter | undefined;
  onChange: (categoryId: string | null) => void;
}

export function categoryInputConfig({
  required,
  initialValue,
  categoryFilter,
}: Options = {}): FieldSpecification<string | null, string | null, CategoryFormProps> {
  // The message itself makes the field required: with 'Pick one', null gives 'Pick one' and an id
  // gives null.
  const validate = (value: string | null) => (value ? null : (required ?? null));
  return {
    serialize: (value) => value ?? null,
    deserialize: (value) => value ?? null,
    initialValue: initialValue ?? null,
    validate,
    toProps: (field) => ({
      categoryFilter,
      value: field.value,
      required: Boolean(required),
      error: field.error,
      onChange: (value) => {
        // Checks the new value at once, so that choosing a category removes an earlier error.
        field.updateError(validate(value));
        field.update(value);
      },
    }),
  };
}
