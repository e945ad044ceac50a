import { Box, Text } from '~/component-library';
import { LoginInsteadLink } from './LoginInsteadLink';

/**
 * Shows the service’s message about an email. If the email already has an account, shows a link for
 * logging in instead.
 */
export const ErrorMessage = ({ errorMessage }: { errorMessage: string }) =>
  errorMessage.includes('already exists') ? (
    <Box alignItems="center">
      <LoginInsteadLink />
    </Box>
  ) : (
    <Box accessibilityLiveRegion="polite">
      <Text.ParagraphRegular color="qz-color-text-semantic-systemWarning" align="left">
        {errorMessage}
      </Text.ParagraphRegular>
    </Box>
  );
