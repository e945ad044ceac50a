/*
 * Runs `useForm` in a bare hook with real field configurations and drives it as a screen would,
 * through `formProps` and the functions it returns. Each step is wrapped in `act`, so that
 * `result.current` holds the next render before it is checked. Together the tests follow a value
 * from the text a field shows, through validation, to what `onSubmit` receives, and an error back
 * to its field or to a toast.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Input } from '../input/Input';
import { Toast } from '../toast/Toast';
import type { FormInputs, FormOptions } from './FormTypes';
import { useForm } from './useForm';

const { Text } = Input;

/**
 * Passes the options as the hook's props, so that `rerender` can replace them while the form keeps
 * its state.
 */
const open = <Inputs extends FormInputs>(options: FormOptions<Inputs>) =>
  renderHook((latest: FormOptions<Inputs>) => useForm(latest), { initialProps: options });

const ignore = () => {};

test('an amount field shows text such as “$5”, and the form’s `values` contain the amount in cents', async () => {
  const { result } = await open({
    inputs: { amount: Text.Currency.config({ initialValue: 500 }) },
    onSubmit: ignore,
  });
  expect(result.current.formProps.amount.value).toBe('$5');
  expect(result.current.values).toEqual({ amount: 500 });
  // An empty text is an entry of its own and does not fall back to the initial 500, so the value
  // becomes null.
  await act(() => result.current.formProps.amount.onChange(''));
  expect(result.current.values).toEqual({ amount: null });
  expect(result.current.errors).toEqual({ amount: 'Invalid amount' });
  // One cents digit is still incomplete and gives null. Leaving the field completes it to $1.50,
  // hence 150.
  await act(() => result.current.formProps.amount.onChange('$1.5'));
  expect(result.current.values).toEqual({ amount: null });
  await act(() => result.current.formProps.amount.onBlur?.());
  expect(result.current).toMatchObject({ values: { amount: 150 }, errors: { amount: null } });
  // An empty amount is an error, which `updateValues` must clear.
  await act(() => result.current.formProps.amount.onChange(''));
  await act(() => result.current.updateValues({ amount: 1250 }));
  expect(result.current.formProps.amount).toMatchObject({ value: '$12.50', error: null });
  await act(() => result.current.formProps.amount.onChange(''));
  // Resetting removes the entries, so the field shows its initial 500 as $5 again.
  await act(() => result.current.handleReset());
  expect(result.current.formProps.amount).toMatchObject({ value: '$5', error: null });
});

test('an amount that is shown in whole dollars keeps its cents until the user edits it', async () => {
  const { result } = await open({
    inputs: { amount: Text.Currency.config({ initialValue: 550, centsMode: 'never' }) },
    onSubmit: ignore,
  });
  expect(result.current.formProps.amount.value).toBe('$6');
  // The value comes straight from the initial 550 as long as there is no typed entry. Reading it
  // back from the displayed $6 would give 600.
  expect(result.current.values.amount).toBe(550);
  // Entering even the same text creates a typed entry, and from then on the text decides the
  // value.
  await act(() => result.current.formProps.amount.onChange('$6'));
  expect(result.current.values.amount).toBe(600);
});

test('submitting "$12.5" without leaving the field reports 1250 cents', async () => {
  const onSubmit = jest.fn((_values: { amount: number | null }) => {});
  const inputs = { amount: Text.Currency.config({ required: 'Amount is required' }) };
  const { result } = await open({ inputs, onSubmit });
  await act(() => result.current.formProps.amount.onChange('$12.5'));
  // There was no blur to complete the text, so `handleSubmit` does it before validating. Otherwise
  // $12.5 would count as an invalid amount.
  await act(() => result.current.handleSubmit());
  expect(onSubmit).toHaveBeenCalledWith({ amount: 1250 });
  expect(result.current.formProps.amount).toMatchObject({ value: '$12.50', error: null });
});

test('a toast shows the errors of a submission if the user has left the form', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  let answer = (_: object) => {};
  const { result, unmount } = await open({
    inputs: { email: Text.Email.config({ initialValue: 'ann@example.com' }) },
    // Keeps the submission pending until the test calls `answer`, so that the form can be
    // unmounted in between.
    onSubmit: () => new Promise<object>((resolve) => (answer = resolve)),
  });
  // Not awaited, because it settles only after `answer`. `onSubmit` runs before the first `await`
  // inside `handleSubmit`, so `answer` is already replaced when the form unmounts.
  const submitted = result.current.handleSubmit();
  await unmount();
  answer({ email: 'This email is already in use' });
  await submitted;
  expect(show.mock.calls).toMatchObject([[{ description: 'This email is already in use' }]]);
  show.mockRestore();
});

test('a form calls `onSubmit` only if all fields are valid, and shows the errors that `onSubmit` returns', async () => {
  const onSubmit = jest.fn((_values: { email: string }) => ({
    email: 'Email entries must match.',
  }));
  const inputs = { email: Text.Email.config({ required: 'Email Address is required' }) };
  const { result } = await open({ inputs, onSubmit });
  // Fields have no errors until something validates them, even if they are required and empty.
  expect(result.current.errors.email).toBeNull();

  await act(() => result.current.handleSubmit());
  expect(result.current.errors.email).toBe('Email Address is required');
  expect(onSubmit).not.toHaveBeenCalled();

  await act(() => result.current.formProps.email.onChange('nora@example.com'));
  expect(result.current.errors.email).toBeNull();
  await act(() => result.current.handleSubmit());
  expect(onSubmit).toHaveBeenCalledWith({ email: 'nora@example.com' });
  expect(result.current.errors.email).toBe('Email entries must match.');
  // The message stays when the user leaves the field, for example to close the keyboard.
  await act(() => result.current.formProps.email.onBlur?.());
  // The address passes the field's own check, but `updateError` ignores a null while the message
  // from `onSubmit` is displayed.
  expect(result.current.errors.email).toBe('Email entries must match.');
  // An edit discards the returned message, so the field's own check decides again.
  await act(() => result.current.formProps.email.onChange('nina@example.com'));
  expect(result.current.errors.email).toBeNull();
});

test('a form ignores a second submission while the first is running, and can be submitted after a failure', async () => {
  let fail = (_: Error) => {};
  const onSubmit = jest.fn(
    () =>
      new Promise<void>((_, reject) => {
        fail = reject;
      }),
  );
  const { result } = await open({ inputs: { name: Text.config() }, onSubmit });
  const outcomes: unknown[] = [];
  await act(() => {
    // `handleSubmit` passes on the rejection of `onSubmit`, so it must be caught here.
    result.current.handleSubmit().catch((error: unknown) => outcomes.push(error));
    // Starts before any new render. It is still ignored, because the first call set `isSubmitting`
    // in the store synchronously.
    void result.current.handleSubmit();
  });
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(result.current.isSubmitting).toBe(true);

  const error = new Error('offline');
  await act(() => fail(error));
  expect(outcomes).toEqual([error]);
  // The flag is also cleared after a failure. If it stayed true, later submissions would be
  // ignored.
  expect(result.current.isSubmitting).toBe(false);
});

test('validation uses values that were set in the same event handler', async () => {
  const { result } = await open({
    inputs: {
      city: Text.config({ required: 'Required' }),
      zip: Text.config({ required: 'Required', validateOnChange: false }),
    },
    onSubmit: ignore,
  });
  // Both calls share one `act`, so no render separates them. `validateForm` reads the store and
  // therefore already finds Duluth.
  await act(() => {
    result.current.updateValues({ city: 'Duluth' });
    result.current.validateForm();
  });
  // `zip` is reported despite `validateOnChange: false`, because `validateForm` checks every
  // field.
  expect(result.current.errors).toEqual({ city: null, zip: 'Required' });
});

test('new limits and initial values apply to an open form without replacing typed text', async () => {
  // Imitates data that is still loading: a null balance means no maximum and an empty note. The
  // null input stands for a field that is absent, which the form skips.
  const withBalance = (balance: number | null) => ({
    inputs: {
      amount: Text.Currency.config({ maximum: balance ?? undefined }),
      note: Text.config({ initialValue: balance === null ? '' : 'Rent' }),
      unknown: null,
    },
    onSubmit: ignore,
  });
  const { result, rerender } = await open(withBalance(null));
  await act(() => result.current.formProps.amount.onChange('$9'));
  expect(result.current.errors.amount).toBeNull();

  await rerender(withBalance(500));
  // The untouched note follows its new initial value, while the typed $9 stays.
  expect(result.current.values).toEqual({ amount: 900, note: 'Rent' });
  await act(() => result.current.validateForm());
  // The typed 900 exceeds the new maximum of 500, which shows that validation uses the inputs of
  // the latest render.
  expect(result.current.errors.amount).toBe('Must be at most $5');
  await act(() => result.current.formProps.note.onChange('Food'));
  await rerender(withBalance(null));
  // Once edited, the note no longer follows its initial value, which is empty again here.
  expect(result.current.values.note).toBe('Food');
});
