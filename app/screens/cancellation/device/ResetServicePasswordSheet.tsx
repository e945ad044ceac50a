import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Box, Button, Text } from '~/component-library';

interface Props {
  onContinue: () => void;
  onRequestClose: () => void;
}

export function ResetServicePasswordSheet({ onContinue, onRequestClose }: Props) {
  const navigation = useNavigation();
  // Loads the provider's sign-in page again, however the user closes the sheet.
  useEffect(() => navigation.addListener('beforeRemove', onContinue), [navigation, onContinue]);
  return (
    <Box p={3} gap={1}>
      <Text.LabelLarge weight="demibold" align="center" accessibilityRole="header">
        Reset complete? Continue here
      </Text.LabelLarge>
      <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
        Once you’ve reset your password, return to this screen and tap ‘Continue’ to finish
        canceling.
      </Text.ParagraphRegular>
      <Button mt={2} width="full-width" label="Continue" onPress={onRequestClose} />
    </Box>
  );
}
