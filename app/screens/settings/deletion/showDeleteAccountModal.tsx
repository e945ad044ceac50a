/*
 * Asks the user to confirm the deletion of the account and runs the given callback only on a yes.
 * It returns at once without a result, so the callback has to deal with its own failures.
 */
import { Box, Text } from '~/component-library';
import { getAppName } from '~/config/getAppName';
import { showAlert } from '~/navigation/helpers/showAlert';

export function showDeleteAccountModal({
  handleOnPress,
}: {
  handleOnPress: () => Promise<void>;
}): void {
  // The explicit space after the bold note is needed, because JSX drops whitespace around a line
  // break.
  void showAlert({
    title: `Are you sure you want to delete your ${getAppName()} account?`,
    message: (
      <Box gap={3}>
        <Text.ParagraphRegular color="qz-color-text-subtle">{`This will delete all of your ${getAppName()} information and cannot be undone.`}</Text.ParagraphRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          <Text.ParagraphRegular color="qz-color-text-subtle" weight="demibold">
            Note:
          </Text.ParagraphRegular>{' '}
          If you have accounts with other Velmor Companies, those will not be deleted.
        </Text.ParagraphRegular>
      </Box>
    ),
    buttons: [
      { text: "Yes, I'm Sure", variant: 'warning', shouldWait: true, onPress: handleOnPress },
      { text: 'Keep My Account', variant: 'secondary' },
    ],
  });
}
