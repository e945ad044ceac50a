import type { FieldSpecification } from './FieldSpecification';

/** Fields by name. Null stands for a field that the screen can't show. */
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
  /** May answer with messages for single fields. */
  onSubmit: (values: FormValues<Inputs>) => SubmitResult<Inputs> | Promise<SubmitResult<Inputs>>;
  /** Called in its place while a field refuses, for forms whose button may stand far from it. */
  onRefused?: (() => void) | undefined;
}

export interface FormHandle<Inputs extends FormInputs> {
  /** For each input, to be passed on as its `formProps`. */
  formProps: { [Name in keyof Inputs]: PropsOf<Inputs[Name]> };
  values: FormValues<Inputs>;
  errors: { [Name in keyof Inputs]: string | null };
  /** Rejects when `onSubmit` fails: telling the user is up to the screen. */
  handleSubmit: () => Promise<void>;
  handleReset: () => void;
  /** Takes what the fields take as `initialValue`. */
  updateValues: (values: Partial<FormValues<Inputs>>) => void;
  validateForm: () => void;
  isSubmitting: boolean;
  isValidating: boolean;
}
