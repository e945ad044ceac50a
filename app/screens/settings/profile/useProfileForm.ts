/*
 * Holds the state of the profile form and decides what a save sends. The text inputs live in the
 * form library, while the household switches live in `chosen`; both are compared with the stored
 * values of `viewer`. Only differences go out, first the profile and then the facts, plus values
 * whose earlier request ended without confirmation.
 */
import { CombinedError } from '@urql/core';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Input, Toast, useForm } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import { useUnconfirmedFields } from '~/graphql/useUnconfirmedFields';
import { updateUser } from '~/mutations/user/updateUser';
import { updateUserAttributes } from '~/mutations/user/updateUserAttributes';
import { formatPhone } from '../phone/formatPhone';
import { PhoneVerificationInput } from '../phone/PhoneVerificationInput';
import type { SettingsProfileScreenInner_ViewerFragment as Viewer } from './SettingsProfileScreenInner_viewer.generated';

export const HOUSEHOLD_FACTS = {
  isHomeOwner: 'I own a home',
  isMarried: 'I’m married',
  hasKids: 'I have kids',
  isCarOwner: 'I own a car',
  hasStudentLoans: 'I have student loans',
};

export type HouseholdFact = keyof typeof HOUSEHOLD_FACTS;

/**
 * Returns null instead of an empty object, so that `onSubmit` can skip a request that would change
 * nothing.
 */
function changedOf<Values extends object>(values: Values, isSame: (name: keyof Values) => boolean) {
  const entries = Object.entries(values).filter(([name]) => !isSame(name as keyof Values));
  return entries.length > 0 ? (Object.fromEntries(entries) as Partial<Values>) : null;
}

export function useProfileForm(viewer: Viewer) {
  // Holds only the switches that the user has touched; the others follow `viewer`.
  const [chosen, setChosen] = useState<Partial<Record<HouseholdFact, boolean>>>({});
  // A missing or null fact counts as off, so switching it on and off again normally leaves nothing
  // to send.
  const isStored = (fact: HouseholdFact) => viewer.attributes[fact] === true;
  const unconfirmed = useUnconfirmedFields();
  const stored = { name: viewer.name, email: viewer.email, postalCode: viewer.postalCode ?? '' };

  const form = useForm({
    inputs: {
      name: Input.Text.config({ required: 'Name is required', initialValue: stored.name }),
      email: Input.Text.Email.config({ required: 'Email is required', initialValue: stored.email }),
      // Saving the form does not send the phone number. The user verifies a new number with a code,
      // which already saves it.
      phoneNumber: PhoneVerificationInput.config({
        initialValue: formatPhone(viewer.mobile_phone_number),
      }),
      postalCode: Input.Text.config({
        initialValue: stored.postalCode,
        maxLength: 5,
        extraValidate: (code) => !/^\d{5}$/.test(code) && 'Postal code must have five digits',
      }),
    },
    async onSubmit({ name, email, postalCode }) {
      Keyboard.dismiss();
      const typed = { name: name.trim(), email, postalCode };
      // With "Sam Rivers" stored, typing " Sam Rivers " is no change, because the name is trimmed
      // first.
      const profile = changedOf(
        typed,
        (field) => typed[field] === stored[field] && !unconfirmed.has(field),
      );
      const facts = changedOf(
        chosen,
        (fact) => chosen[fact] === isStored(fact) && !unconfirmed.has(fact),
      );
      try {
        // A failure here skips the facts, but they stay in `chosen` and go out with the next save
        // that gets past this step.
        if (profile) await unconfirmed.send(profile, updateUser);
        if (facts)
          await unconfirmed.send(facts, () =>
            updateUserAttributes({ ...facts, source: 'profile' }),
          );
      } catch (error) {
        const refusals =
          error instanceof CombinedError ? parseGraphQLError(error)?.fieldErrors : undefined;
        // An error about a field outside `typed`, such as `timeZone`, has no input to appear under
        // and needs the general handler.
        if (refusals && Object.keys(refusals).some((field) => field in typed)) return refusals;
        return handleMutationError(error);
      }
      Toast.show({ variant: 'success', description: 'Your profile has been saved.' });
      return undefined;
    },
  });

  const switchFor = (fact: HouseholdFact) => ({
    selected: chosen[fact] ?? isStored(fact),
    onToggle: (isTrue: boolean) => setChosen((others) => ({ ...others, [fact]: isTrue })),
  });
  return { ...form, switchFor };
}
