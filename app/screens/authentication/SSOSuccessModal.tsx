import { useEffect } from 'react';
import { Box, Button, Text } from '~/component-library';
import { dismiss } from '~/state/dismissibles/dismiss';

interface Props {
  name: string;
  onRequestClose: () => void;
}

/**
 * Appears once after the user’s account was linked to a Velmor account, which works for all Velmor
 * products.
 */
export function SSOSuccessModal({ name, onRequestClose }: Props) {
  useEffect(() => {
    dismiss('ssoSuccessModal');
  }, []);
  return (
    <Box p={3} gap={2}>
      <Text.HeadingSmall accessibilityRole="header">{`All set, ${name}!`}</Text.HeadingSmall>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        You can now use your login to access all Velmor products.
      </Text.ParagraphLarge>
      <Button width="full-width" label="Continue to Dashboard" onPress={onRequestClose} />
    </Box>
  );
}
