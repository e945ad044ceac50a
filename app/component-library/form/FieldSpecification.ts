/** The state of a field. `toProps` converts it to the properties of the input. */
export interface Field<Raw> {
  /** The value that the input displays and edits. */
  value: Raw;
  error: string | null;
  update(raw: Raw): void;
  updateError(message: string | null): void;
}

/**
 * Describes a field to a form. The `config` function of each input creates the description. All
 * functions are declared as methods, because TypeScript would otherwise not allow fields of
 * different types in a form.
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
   * Has no effect on the form, which always validates all fields before it submits them. Only
   * `DateInput` uses this option, to validate each change.
   */
  validateBeforeSubmit?: boolean | undefined;
  /**
   * Whether the input displays a rounded value, such as dollars without cents. The form then keeps
   * the exact value until the user edits the field.
   */
  isShownRounded?: boolean | undefined;
  toProps(field: Field<Raw>): Props;
}
