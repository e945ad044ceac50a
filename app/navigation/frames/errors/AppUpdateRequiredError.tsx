/*
 * Fills the page with a request to update the app, and its button opens the configured update link
 * or, without one, the store page. A `message` replaces the default description unless it is null
 * or undefined, so an empty string would leave that text blank.
 */
import { Box, Button, Pictogram, Text } from '~/component-library';
import { BUILD_VARIABLES } from '~/config/buildVariables';
import { getAppName } from '~/config/getAppName';
import { STORE_PAGE } from '~/config/STORE_PAGE';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

export function AppUpdateRequiredError({ message }: { message?: string | null }) {
  // Appears in the heading even if `message` replaces the description, which is the other place
  // that uses it.
  const name = getAppName();
  return (
    <Box
      flex={1}
      justifyContent="center"
      alignItems="center"
      ph={4}
      backgroundColor="qz-color-fill-default"
    >
      <Pictogram name="application" hasContainer size={160} />
      <Text.HeadingLarge accessibilityRole="header" align="center" style={{ marginTop: 24 }}>
        Please update your {name} app
      </Text.HeadingLarge>
      <Text.ParagraphLarge color="qz-color-text-subtle" align="center" style={{ marginTop: 8 }}>
        {message ??
          `To continue using ${name}, please update to the latest version. We release new features and updates on a regular basis.`}
      </Text.ParagraphLarge>
      <Box mt={4} alignSelf="stretch">
        <Button
          variant="primary"
          label="Update Now"
          onPress={() =>
            void openExternalLink(BUILD_VARIABLES.SINGULAR_APP_UPDATE_LINK || STORE_PAGE)
          }
        />
      </Box>
    </Box>
  );
}
