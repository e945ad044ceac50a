/*
 * Runs the name step of the sign-up: it holds the form, validates both names and passes the
 * normalized result to `onSubmit`. The accounts known for this device decide whether the warning
 * is shown, and that fact is submitted along with the names. Analytics events are sent for the
 * warning, for the focus of a field and for each refused name.
 */
import { useEffect, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { announceForAccessibility, Input, useForm } from '~/component-library';
import type { AuthUtils } from '~/components/authentication/AuthUtils';
import { useAppName } from '~/config/useAppName';
import { useFieldFocus } from '~/components/authentication/useFieldFocus';
import { findNameProblem } from './findNameProblem';
import { normalizeName } from './normalizeName';
import { TellUsAboutYourselfUI } from './TellUsAboutYourselfUI';
import { useExistingAccounts } from './useExistingAccounts';

interface Props {
  onSubmit: AuthUtils['handleTellUsAboutYourself'];
}

const FOCUS_DELAY_MS = 500;

/**
 * Returns the error message for a first or last name. `reasonKey` differs, because the analytics
 * events for the two names use different keys.
 */
function checkName(name: string, label: string, reasonKey: 'reason' | 'code'): string | null {
  // Reports and announces each failure as a side effect, which is one reason why both fields turn
  // off `validateOnChange`.
  const problem = findNameProblem(name);
  if (!problem) return null;
  trackEvent('Mobile Signup Page Client-side Error', {
    details: `${label} is not valid`,
    [reasonKey]: problem.code,
    match: problem.match,
  });
  // Lowercases all but the first letter: `First Name` becomes `First name is invalid`.
  const message = `${label[0]}${label.slice(1).toLowerCase()} is invalid`;
  announceForAccessibility({ announcement: message });
  return message;
}

export function TellUsAboutYourselfScreen({ onSubmit }: Props) {
  const existingAccounts = useExistingAccounts();
  const hasWarning = existingAccounts.length > 0;
  const [firstNameInput, focusFirstName] = useFieldFocus();
  const [lastNameInput, focusLastName] = useFieldFocus();
  // A ref and not state, because the timer has to read the current value and a change needs no new
  // render.
  const hasFocused = useRef(false);

  useEffect(() => {
    // Depends on the boolean and not on the list, so the event is sent when the warning first
    // appears and not on each render.
    if (hasWarning) trackEvent('Mobile Signup Page Existing Account Warning Displayed');
  }, [hasWarning]);
  useEffect(() => {
    const timer = setTimeout(() => {
      // Leaves the focus alone if the user has entered either field during the delay, or the
      // cursor would jump back to the first name.
      if (!hasFocused.current) focusFirstName();
    }, FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [focusFirstName]);

  const { formProps, handleSubmit } = useForm({
    inputs: {
      firstName: Input.Text.config({
        required: 'First name is required',
        validateOnChange: false,
        extraValidate: (name) => checkName(name, 'First Name', 'reason'),
        onSubmitEditing: focusLastName,
      }),
      lastName: Input.Text.config({
        required: 'Last name is required',
        validateOnChange: false,
        extraValidate: (name) => checkName(name, 'Last Name', 'code'),
        // Refers to `handleSubmit` before it is assigned, which works because the arrow function
        // runs only after `useForm` has returned.
        onSubmitEditing: () => void handleSubmit(),
      }),
    },
    // The names are normalized only here, so validation sees typographic quotes as typed: `O’Neil`
    // is checked with its curly quote and submitted as `O'Neil`.
    onSubmit: ({ firstName, lastName }) =>
      onSubmit({
        firstName: normalizeName(firstName),
        lastName: normalizeName(lastName),
        existingAccountWarningDisplayed: hasWarning,
      }),
  });

  const noteFocus = (input: string) => () => {
    hasFocused.current = true;
    trackEvent('Mobile Signup Page Focus Input', { input });
  };

  return (
    <TellUsAboutYourselfUI
      appName={useAppName()}
      existingAccountForDevice={hasWarning ? existingAccounts : null}
      firstNameInput={firstNameInput}
      lastNameInput={lastNameInput}
      formProps={formProps}
      handleSubmit={() => void handleSubmit()}
      firstNameOnFocus={noteFocus('First Name')}
      lastNameOnFocus={noteFocus('Last Name')}
    />
  );
}
