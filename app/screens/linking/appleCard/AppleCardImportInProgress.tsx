/*
 * Fills the screen with a centered spinner and a text that names the product whose statement is
 * being imported.
 */
import { Box, Spinner, Text } from '~/component-library';

export const AppleCardImportInProgress = ({ productLabel }: { productLabel: string }) => (
  <Box flex={1} alignItems="center" justifyContent="center" ph={4} gap={3}>
    <Spinner />
    <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
      {`Importing your ${productLabel} statement. This’ll only take a moment.`}
    </Text.ParagraphLarge>
  </Box>
);
