/*
 * Shows the message in the error colour and as an alert, or nothing when it is null, undefined or
 * empty.
 */
import { Text } from '~/component-library';

function ErrorMessage({ message }: { message: string | null | undefined }) {
  if (!message) return null;
  return (
    <Text.ParagraphRegular color="qz-component-input-text-error" accessibilityRole="alert">
      {message}
    </Text.ParagraphRegular>
  );
}

export { ErrorMessage as Error };
