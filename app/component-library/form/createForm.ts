import { createStore } from 'zustand/vanilla';
import { Toast } from '../toast/Toast';
import type { FieldSpecification } from './FieldSpecification';
import type { FormInputs } from './FormTypes';

type Specification = FieldSpecification<unknown, unknown, unknown>;

/**
 * A value that the user entered (`raw`) or that the screen set (`given`). Fields with neither have
 * no entry.
 */
type Entry = { raw: unknown } | { given: unknown };

interface FormState {
  entries: Readonly<Record<string, Entry>>;
  errors: Readonly<Record<string, string | null>>;
  isSubmitting: boolean;
}

/**
 * The options that the screen passed to the form in its latest render. Options from an earlier
 * render could contain outdated data.
 */
export interface FormSource {
  readonly current: {
    inputs: FormInputs;
    onSubmit: (values: never) => unknown;
    onRefused?: (() => void) | undefined;
  };
}

const START: FormState = { entries: {}, errors: {}, isSubmitting: false };

export function readRaw(specification: Specification, entry: Entry | undefined): unknown {
  if (entry && 'raw' in entry) return entry.raw;
  return specification.serialize(entry ? entry.given : specification.initialValue);
}

export function readValue(specification: Specification, entry: Entry | undefined): unknown {
  if (specification.isShownRounded && !(entry && 'raw' in entry)) {
    return entry ? entry.given : specification.initialValue;
  }
  return specification.deserialize(readRaw(specification, entry));
}

export const fieldsOf = (inputs: FormInputs): [string, Specification][] =>
  Object.entries(inputs).filter((field): field is [string, Specification] => field[1] != null);

function pickMessages(answer: unknown, inputs: FormInputs): Record<string, string> {
  if (typeof answer !== 'object' || answer === null) return {};
  const messages = Object.entries(answer).filter(
    ([name, message]) => Object.hasOwn(inputs, name) && typeof message === 'string' && message,
  );
  return Object.fromEntries(messages) as Record<string, string>;
}

/** Shows the errors in a toast, because the user has already left the form that would show them. */
function tellRefusal(messages: string[]): void {
  if (messages.length === 0) return;
  Toast.show({ variant: 'warning', title: 'Not saved', description: messages.join('\n') });
}

/**
 * Creates the state of a form and the functions that change it. The functions stay the same between
 * renders.
 */
export function createForm(source: FormSource, isMounted: () => boolean) {
  const store = createStore<FormState>(() => START);

  const setEntry = (name: string, entry: Entry) =>
    store.setState(({ entries }) => ({ entries: { ...entries, [name]: entry } }));

  const setErrors = (messages: Record<string, string | null>) =>
    store.setState(({ errors }) => ({ errors: { ...errors, ...messages } }));

  /** The error messages that `onSubmit` has returned. Each stays until the user edits its field. */
  let refusals: Record<string, string> = {};
  const isRefused = (name: string) =>
    name in refusals && store.getState().errors[name] === refusals[name];

  // Completes typed values, for example `$12.5` to `$12.50`. Fields do this when the user leaves
  // them, but the user may submit the form first.
  const completeEntries = () => {
    const { entries } = store.getState();
    for (const [name, field] of fieldsOf(source.current.inputs)) {
      const entry = entries[name];
      if (!field.complete || !entry || !('raw' in entry)) continue;
      const raw = field.complete(entry.raw);
      if (raw !== entry.raw) setEntry(name, { raw });
    }
  };

  const validate = (): boolean => {
    const { entries } = store.getState();
    const errors: Record<string, string | null> = {};
    for (const [name, field] of fieldsOf(source.current.inputs)) {
      const entry = entries[name];
      errors[name] = field.validate(readValue(field, entry), readRaw(field, entry)) || null;
    }
    store.setState({ errors });
    return Object.values(errors).every((message) => message === null);
  };

  const readValues = () => {
    const { entries } = store.getState();
    const fields = fieldsOf(source.current.inputs);
    return Object.fromEntries(
      fields.map(([name, field]) => [name, readValue(field, entries[name])]),
    );
  };

  return {
    store,
    update: (name: string, raw: unknown) => {
      setEntry(name, { raw });
      if (isRefused(name)) setErrors({ [name]: null });
      delete refusals[name];
    },
    updateError: (name: string, message: string | null) => {
      if (message || !isRefused(name)) setErrors({ [name]: message || null });
    },

    updateValues: (values: Record<string, unknown>) => {
      for (const [name, given] of Object.entries(values)) setEntry(name, { given });
      // Removes the error messages about the old values.
      setErrors(Object.fromEntries(Object.keys(values).map((name) => [name, null])));
    },

    validateForm: (): void => {
      validate();
    },

    handleReset: () => store.setState({ entries: {}, errors: {} }),

    handleSubmit: async (): Promise<void> => {
      if (store.getState().isSubmitting) return;
      completeEntries();
      if (!validate()) return source.current.onRefused?.();
      store.setState({ isSubmitting: true });
      try {
        const answer = await source.current.onSubmit(readValues() as never);
        refusals = pickMessages(answer, source.current.inputs);
        if (isMounted()) setErrors(refusals);
        else tellRefusal(Object.values(refusals));
      } finally {
        store.setState({ isSubmitting: false });
      }
    },
  };
}
