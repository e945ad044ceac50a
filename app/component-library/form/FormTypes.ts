import type { FieldSpecification } from './FieldSpecification';

/** Fields by name. The form ignores fields that are null. */
export type FormInputs = Record<string, FieldSpecification<unknown, unknown, unknown> | null>;

type PropsOf<Specification> = Specification extends { toProps(field: never): infer Props }
  ? Props
  : undefined;

type ValueOf<Specification> = Specification extends { deserialize(raw: never): infer Value }
  ? Value
  : undefined;

export type FormValues<Inputs extends FormInputs> = {
  [Name in keyof Inputs]: ValueOf<Inputs[Name]>;
};

export type FormMessages<Inputs extends FormInputs> = {
  [Name in keyof Inputs]?: string | null | undefined;
};

type SubmitResult<Inputs extends FormInputs> = FormMessages<Inputs> | null | undefined | void;

export interface FormOptions<Inputs extends FormInputs> {
  inputs: Inputs;
  /**
   * Called only if all fields are valid. May return error messages by field name, such as
   * `{ email: 'Already in use' }`.
   */
  onSubmit: (values: FormValues<Inputs>) => SubmitResult<Inputs> | Promise<SubmitResult<Inputs>>;
  /**
   * Called instead of `onSubmit` if a field is invalid. The screen can then show a warning, because
   * the field's own message may be scrolled out of view.
   */
  onRefused?: (() => void) | undefined;
}

export interface FormHandle<Inputs extends FormInputs> {
  /** The properties to pass to each input as `formProps`, by field name. */
  formProps: { [Name in keyof Inputs]: PropsOf<Inputs[Name]> };
  values: FormValues<Inputs>;
  errors: { [Name in keyof Inputs]: string | null };
  /** Rejects if `onSubmit` fails. The screen must then inform the user. */
  handleSubmit: () => Promise<void>;
  handleReset: () => void;
  /** Sets values of the same kind as `initialValue`, such as cents for an amount. */
  updateValues: (values: Partial<FormValues<Inputs>>) => void;
  validateForm: () => void;
  isSubmitting: boolean;
  isValidating: boolean;
}
