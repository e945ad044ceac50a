/*
 * Gets a link token for the user's names and passes both on to the Velmor sign-up. The form
 * validates the names and hands them over in normalized form, then submit calls getLinkToken,
 * which can also answer with a refusal to show. A token that was obtained once stays in a ref, so
 * later presses reuse it. Errors thrown on the way are logged and tracked, and the user sees a
 * general message.
 */
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import type { ProfileUpdateConfig } from '~/api/verifySSOEmail';
import { Box, Button, Input, Text, useForm } from '~/component-library';
import type { Names } from '~/components/authentication/AuthUtils';
import { logger } from '~/utilities/logger/logger';
import { useFieldFocus } from '~/components/authentication/useFieldFocus';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { PageHeading } from '../parts/PageHeading';
import { findNameProblem } from '../signUp/findNameProblem';
import { normalizeName } from '../signUp/normalizeName';
import { getLinkToken } from './getLinkToken';

interface Props {
  email: string;
  token: string;
  isLegacyOnboarding: boolean;
  /**
   * If undefined, the screen asks for both names and has no initial values for them.
   */
  profileUpdateConfig: ProfileUpdateConfig | undefined;
  goToVelmorSignup: (person: Names & { email: string; linkToken: string }) => void;
}

/**
 * Lets the error log tell users apart without containing their email address.
 */
const hash = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);

/**
 * Builds the settings for one name field. The label also forms the error texts, so "First name"
 * gives "First name is required" for an empty field. With validateOnChange off, typing alone does
 * not trigger the checks.
 */
const nameField = (label: string, initialValue: string | null | undefined, next: () => void) =>
  Input.Text.config({
    initialValue,
    required: `${label} is required`,
    validateOnChange: false,
    extraValidate: (name) => (findNameProblem(name) ? `${label} is invalid` : null),
    onSubmitEditing: next,
  });

/**
 * Begins the creation of a Velmor account. Asks for the user's name, unless it is already known.
 * The user then chooses the password on a web page.
 */
export function CreateVelmorPasswordScreen({
  email,
  token,
  profileUpdateConfig,
  goToVelmorSignup,
}: Props) {
  // A missing config counts as new names, so the user is asked rather than shown a name that the
  // app does not have.
  const areNamesNew = profileUpdateConfig?.areNamesRequired ?? true;
  const [lastNameInput, focusLastName] = useFieldFocus();
  // Is null until a token has been obtained. A ref is enough, because nothing that the screen
  // shows depends on it.
  const linkToken = useRef<string | null>(null);
  const [errorMessage, setErrorMessage] = useState<string | null>(null);

  const submit = async (names: Names) => {
    Keyboard.dismiss();
    setErrorMessage(null);
    try {
      const heldLinkToken = linkToken.current;
      const answer = await getLinkToken({ email, names, token, areNamesNew, heldLinkToken });
      if ('refusal' in answer) {
        setErrorMessage(answer.refusal);
        return;
      }
      // Must be stored before the sign-up opens, because the verification token cannot be
      // exchanged again if the user comes back and presses Continue.
      linkToken.current = answer.linkToken;
      goToVelmorSignup({ email, ...names, linkToken: answer.linkToken });
    } catch (error) {
      const { message } = error as Error;
      logger.error('Velmor account creation error', {
        user: await hash(email),
        errorMessage: message,
      });
      trackEvent('Mobile Login Velmor account creation error', { errorMessage: message });
      setErrorMessage('An error occurred');
    }
  };

  // The arrow function around handleSubmit delays its use until the user submits the last name. A
  // direct reference would not work, because handleSubmit is not yet assigned while the inputs are
  // built.
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      firstName: nameField('First name', profileUpdateConfig?.firstName, focusLastName),
      lastName: nameField('Last name', profileUpdateConfig?.lastName, () => void handleSubmit()),
    },
    onSubmit: ({ firstName, lastName }) =>
      submit({ firstName: normalizeName(firstName), lastName: normalizeName(lastName) }),
  });
  // Appears only if the names need not be entered. The inputs are then hidden, but the form still
  // submits its initial values, for example Ann and Lee, shown here as "Ann Lee".
  const known = `${formProps.firstName.value} ${formProps.lastName.value}`;

  return (
    <AuthenticationPage
      footer={
        <Button
          width="full-width"
          label="Continue"
          isLoading={isSubmitting}
          onPress={() => void handleSubmit()}
        />
      }
    >
      <PageHeading title="Create your Velmor account">
        {areNamesNew
          ? 'Enter your full, legal name. You’ll choose a password in the next step.'
          : `We’ll create it for ${known}. You’ll choose a password in the next step.`}
      </PageHeading>
      {areNamesNew && (
        <Box mt={3} gap={2}>
          <Input.Text
            formProps={formProps.firstName}
            type="givenName"
            label="First Name"
            returnKeyType="next"
          />
          <Input.Text
            formProps={formProps.lastName}
            inputRefProp={lastNameInput}
            type="familyName"
            label="Last Name"
            returnKeyType="done"
          />
        </Box>
      )}
      {errorMessage !== null && (
        <Box mt={2} accessibilityLiveRegion="polite">
          <Text.ParagraphLarge color="qz-color-text-semantic-systemWarning">
            {errorMessage}
          </Text.ParagraphLarge>
        </Box>
      )}
    </AuthenticationPage>
  );
}
