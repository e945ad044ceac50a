/*
 * Draws the footer form of the call to action. A caption asks the user to check the search before
 * tapping the secondary button, which runs `onPress`. It keeps no state.
 */
import { Box, ScreenFooter, Text } from '~/component-library';

export const UnsupportedInstitutionFooter = ({ onPress }: { onPress: () => void }) => (
  <Box shadow="shadow08">
    <ScreenFooter
      slot={
        <Text.CaptionRegular align="center">
          <Text.CaptionRegular weight="demibold">Not seeing your insitution?</Text.CaptionRegular>
          {' Please review your search for accuracy, then tap below.'}
        </Text.CaptionRegular>
      }
      bottomButton={{
        label: "I don't see my institution",
        variant: 'secondary',
        size: 'xLarge',
        onPress,
      }}
    />
  </Box>
);
