/*
 * Fills a sheet that has no challenge to show, with a spinner while loading and a short message
 * afterwards. The fixed content height keeps the Close button in place when one replaces the
 * other.
 */
import { Box, Button, Spinner, Text } from '~/component-library';

const TOP_CORNERS = {
  topLeft: 'qz-dimension-border-radius-large',
  topRight: 'qz-dimension-border-radius-large',
} as const;

export const SheetPlaceholder = ({
  isLoading,
  onClose,
}: {
  isLoading: boolean;
  onClose: () => void;
}) => (
  <Box p={3} pb={6} gap={3} borderRadius={TOP_CORNERS} backgroundColor="qz-color-fill-default">
    <Box height={120} alignItems="center" justifyContent="center">
      {isLoading ? (
        <Spinner />
      ) : (
        <Text.ParagraphLarge>You have no challenge in progress.</Text.ParagraphLarge>
      )}
    </Box>
    <Button label="Close" variant="secondary" onPress={onClose} />
  </Box>
);
