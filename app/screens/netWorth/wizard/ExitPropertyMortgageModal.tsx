/*
 * Asks the user to confirm leaving the home wizard, and on confirmation leaves it and clears what
 * was entered.
 */
import { Box, Button, Text } from '~/component-library';
import { resetPropertyMortgageState } from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { useChoice } from '../sheets/sheetParts';

interface Props {
  onExit: () => void;
  onRequestClose: () => void;
}

export function ExitPropertyMortgageModal({ onExit, onRequestClose }: Props) {
  const choose = useChoice(onRequestClose);
  // `onExit` runs first, so if it throws, the reset is not reached and the input is kept.
  const exit = () => {
    onExit();
    resetPropertyMortgageState();
  };
  return (
    <Box p={3} gap={2}>
      <Text.LabelRegular weight="demibold" accessibilityRole="header">
        Are you sure you want to exit?
      </Text.LabelRegular>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        If you leave now, you will lose your progress
      </Text.ParagraphLarge>
      <Button label="Exit" onPress={choose(exit)} />
    </Box>
  );
}
