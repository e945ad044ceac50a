/*
 * Offers to link a checking account, and explains what the account is used for. The button starts
 * the flow from `useConnectAccount` and hands it `onLinked` as the success callback. This
 * component doesn't update any list itself, so the parent must react in `onLinked`.
 */
import { Box, Button, Text } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';

/** Replaces the list of accounts if the user has none to choose from. */
export function LinkSourceAccount({ onLinked }: { onLinked: () => void }) {
  const { connectNewMasterAccount } = useConnectAccount();
  return (
    <Box
      gap={2}
      p={3}
      borderRadius="qz-dimension-border-radius-large"
      backgroundColor="qz-color-fill-subtle"
    >
      <Text.LabelRegular>Link a checking account to start saving</Text.LabelRegular>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        Your deposits come from it, and your withdrawals go back to it.
      </Text.ParagraphRegular>
      <Button
        variant="secondary"
        label="Link an Account"
        onPress={() => void connectNewMasterAccount({ onSuccess: onLinked })}
      />
    </Box>
  );
}
