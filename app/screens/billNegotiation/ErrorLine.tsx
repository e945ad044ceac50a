/*
 * Shows an error that screen readers treat as an alert, or nothing without text.
 */
import { Text } from '~/component-library';

export const ErrorLine = ({ text }: { text: string | null | undefined }) =>
  text ? (
    <Text.ParagraphRegular accessibilityRole="alert" color="qz-color-text-semantic-systemWarning">
      {text}
    </Text.ParagraphRegular>
  ) : null;
