/** What a form hands a field so that it can build the properties of its input. */
export interface Field<Raw> {
  /** What the input shows and edits. */
  value: Raw;
  error: string | null;
  update(raw: Raw): void;
  updateError(message: string | null): void;
}

/**
 * One field of a form, as the `config` of each kind of input makes it. Written with methods, so
 * that a form can hold fields of different kinds in one record.
 */
export interface FieldSpecification<Value, Raw = Value, Props = unknown> {
  /** From what the form reports to what the input shows. */
  serialize(value: Value): Raw;
  deserialize(raw: Raw): Value;
  /** What a half-typed raw value stands for, once the user is done with it. */
  complete?(raw: Raw): Raw;
  initialValue: Value;
  /** The first failing check's message; null when the field is valid. */
  validate(value: Value, raw: Raw): string | null;
  /** For fields that are not checked while they are edited. */
  validateBeforeSubmit?: boolean | undefined;
  /**
   * The input shows less than the whole value, such as dollars without cents: the form keeps
   * reporting what it was given until the user edits the field.
   */
  isShownRounded?: boolean | undefined;
  toProps(field: Field<Raw>): Props;
}
