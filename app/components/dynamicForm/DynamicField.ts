import type { FragmentType } from '~/graphql/getFragment';
import type {
  FieldConfigFragment,
  FieldInfoFragment,
  FormFieldsFragment,
  FormFieldsFragmentDoc,
  SelectOptionFragment,
} from './FormFields.generated';

/**
 * A form field as queries return it. Call `readFields` to access its attributes, because this type
 * does not declare them.
 */
export type FormField = FragmentType<typeof FormFieldsFragmentDoc>;

export type FieldType = FieldConfigFragment['type'];

/** The attributes of all field types. Each type has only some of them. */
interface FieldConfig {
  type: FieldType;
  initialValue?: unknown;
  defaultValue?: unknown;
  info?: FieldInfoFragment | null;
  placeholder?: string | null;
  maxLength?: number | null;
  minLength?: number | null;
  preserveZeros?: boolean | null;
  maximumDate?: string | null;
  resetPasswordUrl?: string | null;
  subtitle?: string | null;
  description?: string | null;
  options?: SelectOptionFragment[] | null;
}

export type DynamicField = Omit<FormFieldsFragment, 'config'> & { config: FieldConfig };

/** The values of a form by field name. */
export type DynamicValues = Record<string, unknown>;

/** Casts the fields to a type that declares their attributes, because `FormField` does not. */
export const readFields = (fields: readonly FormField[]): readonly DynamicField[] =>
  fields as unknown as readonly DynamicField[];

export const isDynamicFieldType = (field: DynamicField, types: readonly FieldType[]): boolean =>
  types.includes(field.config.type);
