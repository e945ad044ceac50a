import { Box, Text } from '~/component-library';
import { LoginInsteadLink } from './LoginInsteadLink';

/** What the service says about an e-mail; where it is taken, the way to the log-in. */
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
