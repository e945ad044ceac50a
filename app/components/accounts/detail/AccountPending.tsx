import { Box, ScreenLoader, Text } from '~/component-library';

/** In place of an account that loads, or that has been removed, perhaps on another phone. */
export const AccountPending = ({ isMissing }: { isMissing: boolean }) =>
  isMissing ? (
    <Box flex={1} justifyContent="center" p={4} backgroundColor="qz-color-surface-default">
      <Text.ParagraphLarge align="center">This account is no longer here.</Text.ParagraphLarge>
    </Box>
  ) : (
    <ScreenLoader loading />
  );
