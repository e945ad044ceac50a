/*
 * Explains that a login could not be started and offers another attempt. The retry is the
 * `handleStartLogin` of `useAuthUtils`, and `SignOnSheet` asks for this sheet to be closed before
 * it runs that.
 */
import { Text } from '~/component-library';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { SignOnSheet } from './SignOnSheet';

export function SSOSessionInitFailureSheet({ onRequestClose }: { onRequestClose: () => void }) {
  const { handleStartLogin } = useAuthUtils();
  return (
    <SignOnSheet
      buttonLabel="Try Again"
      onContinue={handleStartLogin}
      onRequestClose={onRequestClose}
    >
      <Text.HeadingXXSmall accessibilityRole="header">We ran into an issue</Text.HeadingXXSmall>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        These issues usually resolve themselves. Please try again in a few minutes.
      </Text.ParagraphLarge>
    </SignOnSheet>
  );
}
