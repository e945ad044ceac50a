import type { FieldSpecification } from '../form/FieldSpecification';

export const checkboxMeta = {
  title: 'Design Systems/Form/CheckboxInput',
  owner: 'Design Systems',
} as const;

interface Options {
  /**
   * The error message if the user does not check the box. If absent, the user may leave it
   * unchecked.
   */
  required?: string | null | undefined;
  initialValue?: boolean | undefined;
}

export interface CheckboxFormProps {
  value: boolean;
  /** The same as `value`. Selectable rows expect this name. */
  selected: boolean;
  onChange: (value: boolean) => void;
  onToggle: () => void;
}

function config({ required, initialValue = false }: Options = {}): FieldSpecification<
  boolean,
  boolean,
  CheckboxFormProps
> {
  const validate = (value: boolean) => (value ? null : required || null);
  return {
    serialize: (value) => value,
    deserialize: (value) => value,
    initialValue,
    validate,
    toProps: (field) => {
      const { value } = field;
      const onChange = (next: boolean) => {
        field.updateError(validate(next));
        field.update(next);
      };
      return { value, selected: value, onChange, onToggle: () => onChange(!value) };
    },
  };
}

/**
 * Describes a checkbox to `useForm`. Screens render the control themselves, for example with
 * `Checkbox`.
 */
export const CheckboxInput = { config };
