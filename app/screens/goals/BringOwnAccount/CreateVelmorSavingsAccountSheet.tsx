/*
 * Offers a Financial Goal as an alternative and reports either button through one callback,
 * leaving it to the caller to close the sheet and move on.
 */
import { Box, Button, Text } from '~/component-library';
import { InvestPictogram } from '~/components/pictures/savingsPictograms';

export const CreateVelmorSavingsAccountSheet = ({
  onContinue,
}: {
  /**
   * The waitlist step passes its own handler here: true starts goal creation, false leaves the
   * flow.
   */
  onContinue: (shouldCreateGoal: boolean) => void;
}) => (
  <Box p={3} gap={2}>
    <InvestPictogram width={80} height={80} />
    <Text.LabelLarge accessibilityRole="header">
      Do you want to create a Financial Goal instead?
    </Text.LabelLarge>
    <Text.ParagraphLarge color="qz-color-text-subtle">
      Financial Goals is designed to help you reach your goals faster—automating transfers, tracking
      your progress, and making it easy to grow your savings effortlessly.
    </Text.ParagraphLarge>
    <Button mt={1} label="Yes, create account" onPress={() => onContinue(true)} />
    <Button variant="secondary" label="No thanks" onPress={() => onContinue(false)} />
  </Box>
);
