/*
 * Offers a link that deletes all rules after a confirmation. The link opens the alert, and the
 * alert's second button runs the deletion.
 */
import { Box, Link, Text, Toast } from '~/component-library';
import { deleteAllTransactionRules } from '~/mutations/transactionRules/deleteAllTransactionRules';
import { showAlert } from '~/navigation/helpers/showAlert';

async function reset(): Promise<void> {
  try {
    // The `await` matters: without it, a rejected request would escape the `catch` and the user
    // would see no toast.
    await deleteAllTransactionRules({});
  } catch {
    Toast.show({
      variant: 'warning',
      description: 'We couldn’t reset your rules. Please try again.',
    });
  }
}

const ask = (): void =>
  void showAlert({
    title: 'Reset all rules?',
    message: 'This will remove all of your rules and undo transaction edits.',
    buttons: [
      { text: 'Go back', variant: 'secondary' },
      { text: 'Reset rules', variant: 'warning', onPress: reset },
    ],
  });

export const AdditionalActions = () => (
  <Box pv={3} gap={1} alignItems="center">
    <Text.ParagraphRegular color="qz-color-text-subtle">
      Looking to start over?
    </Text.ParagraphRegular>
    <Link label="Reset all rules" onPress={ask} />
  </Box>
);
