/*
 * Explains which savings make up the $2.5 billion figure and offers a button to close the text.
 */
import { Box, Button, Text } from '~/component-library';

/**
 * Does not hide itself, so the owner has to do that in `onRequestClose`. The amount is fixed text
 * in the heading and the paragraph, and must be changed in both together.
 */
export const HowWeCalculatedSavingsSheet = ({ onRequestClose }: { onRequestClose: () => void }) => (
  <Box ph={3} pt={4} pb={4} gap={3}>
    <Box gap={1}>
      <Text.LabelLarge accessibilityRole="header">How we calculated $2.5B</Text.LabelLarge>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        $2.5 billion in savings represents savings from Bill Negotiations after fees, Subscription
        Cancellations on an annualized basis, and deposits in Goals. The total represents a gross
        figure and may not reflect the net savings of individual members. This calculation is based
        on internal data and has not been independently verified.
      </Text.ParagraphRegular>
    </Box>
    <Button
      width="full-width"
      haptic
      label="Close"
      accessibilityHint="Press to close modal"
      onPress={onRequestClose}
    />
  </Box>
);
