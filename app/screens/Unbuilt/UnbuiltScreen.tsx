/*
 * Shows a notice with the name of the current route. The name and the way back come from React
 * Navigation's hooks, so it needs no props but must be rendered inside a navigator.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Box, Button, Text } from '~/component-library';

/** Stands in for a screen that has not been built yet, and says so. */
export function UnbuiltScreen() {
  const { name } = useRoute();
  // With no earlier screen to return to, the button is left out.
  const navigation = useNavigation();
  return (
    <Box
      flex={1}
      justifyContent="center"
      alignItems="center"
      p={3}
      gap={2}
      backgroundColor="qz-color-surface-subtle"
    >
      <Text.HeadingSmall>This page is not built yet</Text.HeadingSmall>
      <Text.ParagraphRegular color="qz-color-text-subtle">{name}</Text.ParagraphRegular>
      {navigation.canGoBack() && (
        <Button variant="secondary" onPress={() => navigation.goBack()} label="Go back" />
      )}
    </Box>
  );
}
