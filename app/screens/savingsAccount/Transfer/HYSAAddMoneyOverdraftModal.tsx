/*
 * Warns that a deposit exceeds the source account's available balance and lets the user continue
 * or cancel.
 */
import { Button, Text } from '~/component-library';
import { ScrimCard } from '../ScrimCard';

interface Props {
  visible: boolean;
  sourceAccountLabel: string;
  /**
   * Also disables the button, so a second press cannot confirm again during sending. Cancel stays
   * enabled.
   */
  isContinueLoading?: boolean;
  onContinue: () => void;
  /**
   * Runs for the phone's Back button too.
   */
  onCancel: () => void;
}

export const HYSAAddMoneyOverdraftModal = ({
  visible,
  sourceAccountLabel,
  isContinueLoading = false,
  onContinue,
  onCancel,
}: Props) => (
  <ScrimCard visible={visible} onRequestClose={onCancel}>
    <Text.HeadingSmall accessibilityRole="header">Overdraft alert</Text.HeadingSmall>
    <Text.ParagraphLarge color="qz-color-text-subtle">
      {`The amount you entered is more than your available balance in ${sourceAccountLabel}. Check your balance to avoid overdrafting your account.`}
    </Text.ParagraphLarge>
    <Button
      label="Continue with this amount"
      isLoading={isContinueLoading}
      isDisabled={isContinueLoading}
      onPress={onContinue}
    />
    <Button variant="secondary" label="Cancel" onPress={onCancel} />
  </ScrimCard>
);
