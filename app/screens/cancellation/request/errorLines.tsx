/*
 * Provides the two error texts of the request screens: a plain line for any message, and a fuller
 * one for a failed automated run, which can also offer a password reset.
 */
import { Box, LinkInline, openResetPasswordUrl, Text } from '~/component-library';
import type { RunState } from '~/models/cancellation/runState';

/**
 * The alert role lets screen readers announce the text when it appears.
 */
export const ErrorLine = ({ message }: { message: string }) => (
  <Text.ParagraphRegular
    mt={2}
    align="center"
    accessibilityRole="alert"
    color="qz-color-text-semantic-systemWarning"
  >
    {message}
  </Text.ParagraphRegular>
);

export function RunError({
  run,
  resetPasswordUrl,
}: {
  run: RunState;
  resetPasswordUrl: string | null | undefined;
}) {
  // Only a refused login makes a password reset useful. For other results the link stays hidden
  // even if there is an address for it.
  const isRefused = run.loginResult === 'invalidCredentials';
  // The run's own message comes first. Without one, a refused login and any other failure each get
  // their own sentence.
  return (
    <Box mt={2}>
      <Text.ParagraphRegular
        align="center"
        accessibilityRole="alert"
        color="qz-color-text-semantic-metricWarning"
      >
        {run.errorMessage ||
          (isRefused ? 'Your credentials were not valid' : 'An unknown error occurred')}
      </Text.ParagraphRegular>
      {isRefused && resetPasswordUrl ? (
        <LinkInline
          align="center"
          color="qz-color-text-subtle"
          accessibilityRole="link"
          accessibilityHint="Navigate to the rest password page"
          onPress={() => openResetPasswordUrl(resetPasswordUrl)}
        >
          Please try again or <Text.WithLinkInline>reset your password</Text.WithLinkInline>.
        </LinkInline>
      ) : null}
    </Box>
  );
}
