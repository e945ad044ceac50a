/*
 * Explains to a new user that their existing login also works here, and leaves the next step to
 * `onContinue`. It holds no state.
 */
import { Button, Pictogram, ScreenTitle } from '~/component-library';
import { AuthenticationPage } from '../parts/AuthenticationPage';

interface Props {
  /**
   * Is set into the inline markup of the description, where the braces around it carry a color and
   * a weight, so the address stands out from the sentence.
   */
  email: string;
  onContinue: () => void;
}

/** Appears if the email of a new user already has a Velmor account. */
export const SignInWithVelmorScreen = ({ email, onContinue }: Props) => (
  <AuthenticationPage
    footer={<Button width="full-width" label="Continue to log in" onPress={onContinue} />}
  >
    <ScreenTitle
      pictogram={{
        size: 'large',
        accessibilityLabel: 'Profile Setup',
        isCustomPicto: <Pictogram name="idVerification" size={140} />,
      }}
      title="It looks like you already have a Velmor account."
      description={`We found an existing Velmor account for {${email}, {color: qz-color-text-default, weight: demibold}}. Your Velmor credentials give you access to Velmor Money. Don’t know the password? No worries, you can reset in the next step.`}
    />
  </AuthenticationPage>
);
