/*
 * Joins the two halves of a dynamic form: the fields become input specifications, and the submit
 * handler gets an e-mail check in front of it. Both go into `useForm`, whose result is returned
 * with a `handleSubmit` that also scrolls to the errors.
 */
import { useMemo, type RefObject } from 'react';
import { hasError, useForm } from '~/component-library';
import type { FormField } from './DynamicField';
import { dynamicFieldsToInputs, type DynamicFormOptions } from './dynamicFieldsToInputs';
import { validateEmailBeforeSubmit, type DynamicSubmit } from './validateEmailBeforeSubmit';

type ScrollRef = RefObject<{
  scrollTo(to: { x: number; y: number; animated: boolean }): void;
} | null>;

interface Options {
  fields: readonly FormField[];
  /** The form's name in analytics. */
  formName: string;
  onSubmit: DynamicSubmit;
  scrollRef?: ScrollRef | undefined;
  opts?: DynamicFormOptions | undefined;
}

export const scrollToTopForErrorViewing = (scrollRef: ScrollRef | undefined): void =>
  scrollRef?.current?.scrollTo({ x: 0, y: 0, animated: true });

/** Manages a form whose fields come from the service. `DynamicFormInputs` renders them. */
export function useDynamicForm({ fields, formName, onSubmit, scrollRef, opts }: Options) {
  // Callers should keep `fields` and `opts` stable between renders, since a new object rebuilds
  // the inputs.
  const inputs = useMemo(() => dynamicFieldsToInputs(fields, opts), [fields, opts]);
  const submit = useMemo(
    () => validateEmailBeforeSubmit({ onSubmit, fields, formName }),
    [onSubmit, fields, formName],
  );
  const form = useForm({ inputs, onSubmit: submit });
  return {
    ...form,
    // Must come after the spread to replace the form's own `handleSubmit`. Without a `scrollRef`,
    // the scroll does nothing.
    handleSubmit: () => {
      if (hasError(form.errors)) scrollToTopForErrorViewing(scrollRef);
      return form.handleSubmit();
    },
  };
}
