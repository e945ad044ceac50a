import { Box, ScreenLoader, Text } from '~/component-library';

/**
 * Appears instead of the account's details while they load, or if the account no longer exists. The
 * user may have removed it on another device.
 */
export const AccountPending = ({ isMissing }: { isMissing: boolean }) =>
  isMissing ? (
    <Box flex={1} justifyContent="center" p={4} backgroundColor="qz-color-surface-default">
      <Text.ParagraphLarge align="center">This account is no longer available.</Text.ParagraphLarge>
    </Box>
  ) : (
    <ScreenLoader loading />
  );
