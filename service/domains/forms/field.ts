/*
 * Builds the objects that describe the inputs of a form. `field` keeps the placement settings at
 * the top level, where omitted ones get defaults, and gathers the other settings in
 * `mobileConfig`, whose type name follows from the kind. `choices` makes the options of a field
 * from plain labels.
 */
import type { FormInputFieldV2, SelectOption } from '../../schema.generated.ts';

export type FieldKind =
  | 'Text'
  | 'Textarea'
  | 'Email'
  | 'Password'
  | 'Phone'
  | 'Number'
  | 'Date'
  | 'Checkbox'
  | 'Select'
  | 'Radio'
  | 'Address'
  | 'MembershipAddress';

interface Config {
  placeholder?: string;
  minLength?: number;
  maxLength?: number;
  preserveZeros?: boolean;
  maximumDate?: string;
  resetPasswordUrl?: string;
  subtitle?: string;
  description?: string;
  options?: SelectOption[];
  initialValue?: unknown;
  defaultValue?: unknown;
  info?: { title: string; content: string };
}

type Placement = Pick<
  FormInputFieldV2,
  'size' | 'required' | 'skipIfBillPhotoPresent' | 'cannotMatchFieldId'
>;

export interface FormField extends Placement {
  id: string;
  label: string;
  mobileConfig: Config & { __typename: `Field${FieldKind}Config` };
}

/**
 * Creates a form field. By default, it is required and as wide as the form. Secrets must have the
 * kind "Password", so that they are not stored.
 */
export function field(
  kind: FieldKind,
  id: string,
  label: string,
  {
    size = 12,
    required = true,
    skipIfBillPhotoPresent = false,
    cannotMatchFieldId,
    ...config
  }: Config & Partial<Placement> = {},
): FormField {
  // The kind "Text" gives the type name "FieldTextConfig".
  const mobileConfig = { __typename: `Field${kind}Config` as const, ...config };
  return { id, label, size, required, skipIfBillPhotoPresent, cannotMatchFieldId, mobileConfig };
}

/**
 * The label is also the value that an answer must contain, so changing a label changes which
 * answers are accepted.
 */
export const choices = (...labels: string[]): SelectOption[] =>
  labels.map((label) => ({ label, value: label }));
