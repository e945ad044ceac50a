/**
 * The state of a field. `FieldSpecification.toProps` converts it to the properties of the input.
 */
export interface Field<Raw> {
  /** The value that the input displays and edits. */
  value: Raw;
  error: string | null;
  update(raw: Raw): void;
  updateError(message: string | null): void;
}

/**
 * Describes a field to a form. Declare the functions below as methods, because TypeScript would
 * otherwise reject forms with fields of different types.
 */
export interface FieldSpecification<Value, Raw = Value, Props = unknown> {
  /**
   * Converts a value of the form to the one that the input displays. For example, 500 cents become
   * `$5`.
   */
  serialize(value: Value): Raw;
  deserialize(raw: Raw): Value;
  /**
   * Completes a partly typed value when the user leaves the field or submits the form. For example,
   * `$12.5` becomes `$12.50`.
   */
  complete?(raw: Raw): Raw;
  initialValue: Value;
  /** Returns the message of the first check that fails, or null if the field is valid. */
  validate(value: Value, raw: Raw): string | null;
  /**
   * If true, a `DateInput` reports an invalid date as soon as the user chooses it. Other inputs
   * ignore this option. Forms always validate all fields before they submit them.
   */
  validateBeforeSubmit?: boolean | undefined;
  /**
   * If true, the input displays a rounded value, such as dollars without cents. The form keeps the
   * exact value until the user edits the field.
   */
  isShownRounded?: boolean | undefined;
  toProps(field: Field<Raw>): Props;
}
