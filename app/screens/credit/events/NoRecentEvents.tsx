/*
 * Fills the space of its parent with a centred picture and a two-line message; it has no props or
 * state, so the caller decides when to show it.
 */
import { Box, Pictogram, Text } from '~/component-library';
import { MagnifyingGlassIcon } from '../pictures';

export const NoRecentEvents = () => (
  <Box
    flex={1}
    p={3}
    alignItems="center"
    justifyContent="center"
    backgroundColor="qz-color-surface-default"
  >
    <Pictogram size={120} isCustomPicto={<MagnifyingGlassIcon />} />
    <Text.ParagraphLarge mt={2} align="center" color="qz-color-text-subtle">
      {'You have no recent events to report.\nCheck back at a later date.'}
    </Text.ParagraphLarge>
  </Box>
);
