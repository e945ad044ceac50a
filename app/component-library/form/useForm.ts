import { useState } from 'react';
import { useStore } from 'zustand';
import { useIsMounted } from '~/utilities/react/useIsMounted';
import { useLatest } from '~/utilities/react/useLatest';
import { createForm, fieldsOf, readRaw, readValue } from './createForm';
import type { FormHandle, FormInputs, FormOptions } from './FormTypes';

/**
 * Manages the state of a form. Screens pass new `inputs` on every render, so that checks use
 * current data. An untouched field follows its `initialValue`, which may change once data has
 * loaded.
 */
export function useForm<Inputs extends FormInputs>({
  inputs,
  onSubmit,
  onRefused,
}: FormOptions<Inputs>): FormHandle<Inputs> {
  const source = useLatest({ inputs, onSubmit, onRefused });
  const isMounted = useIsMounted();
  const [form] = useState(() => createForm(source, isMounted));
  const { entries, errors: messages, isSubmitting } = useStore(form.store);

  const formProps: Record<string, unknown> = {};
  const values: Record<string, unknown> = {};
  const errors: Record<string, string | null> = {};
  for (const [name, field] of fieldsOf(inputs)) {
    const error = messages[name] ?? null;
    errors[name] = error;
    values[name] = readValue(field, entries[name]);
    formProps[name] = field.toProps({
      value: readRaw(field, entries[name]),
      error,
      update: (raw) => form.update(name, raw),
      updateError: (message) => form.updateError(name, message),
    });
  }

  return {
    formProps,
    values,
    errors,
    isSubmitting,
    // Validation is synchronous, so it is never in progress during a render.
    isValidating: false,
    handleSubmit: form.handleSubmit,
    handleReset: form.handleReset,
    updateValues: form.updateValues,
    validateForm: form.validateForm,
  } as FormHandle<Inputs>;
}
