/*
 * Tells the user that no account belongs to the email they tried, and offers to create one.
 * `SignOnSheet` supplies the buttons and calls `onRequestClose` before `navigateToCreateAccount`,
 * so the sheet is dismissed before the navigation starts.
 */
import { Text } from '~/component-library';
import { SignOnSheet } from './SignOnSheet';

interface Props {
  onRequestClose: () => void;
  navigateToCreateAccount: () => void;
}

export const NoVelmorMoneyAccountSheet = ({ onRequestClose, navigateToCreateAccount }: Props) => (
  <SignOnSheet
    buttonLabel="Create An Account"
    onContinue={navigateToCreateAccount}
    onRequestClose={onRequestClose}
  >
    <Text.LabelLarge accessibilityRole="header">
      We couldn’t find a Velmor Money account linked to that email address.
    </Text.LabelLarge>
    <Text.ParagraphLarge color="qz-color-text-subtle">
      Try logging in with a different email or create a Velmor Money account.
    </Text.ParagraphLarge>
  </SignOnSheet>
);
