/*
 * Asks for a phone number and decides whether it needs a texted code. An unchanged number that
 * isn't marked as unverified completes at once. Otherwise the form requests a code and passes the
 * number and callbacks to the verification screen, which then reports completion. Two pieces of
 * state track requests: a set of numbers already sent, and the last number sent, which blocks the
 * button until the screen regains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Keyboard } from 'react-native';
import {
  Box,
  Button,
  Input,
  ScrollBoxWithFooter_Deprecated,
  Text,
  useForm,
} from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { verifyPhoneNumberAttempt } from '~/mutations/phone/verifyPhoneNumberAttempt';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { formatPhone } from './formatPhone';
import { useSetRightHeader } from './useSetRightHeader';
import type { PhoneVerification } from './VerifyPhoneNumberScreen';

export interface PhoneFlow {
  verificationCategory: string;
  onCompleted: (number: string) => void;
  navigateToPhoneNumberVerify: (verification: PhoneVerification) => void;
  setNavigationOptions: SetNavigationOptions;
}

interface Props extends PhoneFlow {
  /**
   * Already formatted, so it can be compared with the output of `formatPhone`; undefined if the
   * user has no number.
   */
  storedNumber: string | undefined;
  didVerifyMobilePhone: boolean | null | undefined;
  onCancel: () => void;
}

export function ChangePhoneNumberForm(props: Props) {
  const { storedNumber, verificationCategory, onCompleted, onCancel } = props;
  // The set is changed in place and triggers no render. It lasts as long as this form stays
  // mounted.
  const [sentNumbers] = useState(() => new Set<string>());
  const [lastSentNumber, setLastSentNumber] = useState<string>();
  const askForCode = useWhileMounted(props.navigateToPhoneNumberVerify);
  // Returning to this screen enables "Continue" again for the same number. `useCallback` keeps the
  // effect stable; a new function on each render would run it again and clear the number too
  // early.
  useFocusEffect(useCallback(() => setLastSentNumber(undefined), []));
  useSetRightHeader(onCancel, props.setNavigationOptions);

  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: {
      phoneNumber: Input.Text.PhoneNumber.config({
        required: 'Please enter a phone number',
        initialValue: storedNumber,
        onSubmitEditing: (): void => void handleSubmit(),
      }),
    },
    async onSubmit({ phoneNumber }) {
      // Formats the input first, so a difference in spacing or punctuation alone doesn't count as
      // a new number.
      const isChanged = formatPhone(phoneNumber) !== storedNumber;
      // Only an explicit false forces an unchanged number through verification; null and undefined
      // let it complete.
      if (!isChanged && props.didVerifyMobilePhone !== false) return onCompleted(phoneNumber);
      try {
        // Submitting a number again after coming back opens the code screen without requesting
        // another text.
        if (!sentNumbers.has(phoneNumber)) await verifyPhoneNumberAttempt({ phoneNumber });
      } catch (error) {
        Keyboard.dismiss();
        return handleMutationError(error);
      }
      // Added only after the request succeeded, so a number whose request failed is sent again on
      // the next try.
      sentNumbers.add(phoneNumber);
      setLastSentNumber(phoneNumber);
      askForCode({
        phoneNumber,
        verificationCategory,
        onCompleted,
        onCancel,
      });
    },
  });
  const isDisabled = !values.phoneNumber || values.phoneNumber === lastSentNumber || isSubmitting;

  return (
    <ScrollBoxWithFooter_Deprecated
      keyboardShouldPersistTaps="handled"
      disableShadow
      footer={
        <Button
          mh={3}
          mt={2}
          size="xLarge"
          label="Continue"
          isDisabled={isDisabled}
          isLoading={isSubmitting}
          onPress={() => void handleSubmit()}
        />
      }
    >
      <Box p={3} gap={4}>
        <Box maxWidth={240} alignSelf="center">
          <Text.HeadingRegular align="center" accessibilityRole="header">
            What's your phone number?
          </Text.HeadingRegular>
        </Box>
        <Input.Text.PhoneNumber
          formProps={formProps.phoneNumber}
          accessibilityLabel="Phone Number"
          placeholder="(000) 000 0000"
          autoFocus={!storedNumber}
          submitBehavior="submit"
          fontSize={32}
          lineHeight={40}
          textAlign="center"
        />
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
