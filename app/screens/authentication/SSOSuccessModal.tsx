import { useEffect } from 'react';
import { Box, Button, Text } from '~/component-library';
import { dismiss } from '~/state/dismissibles/dismiss';

interface Props {
  name: string;
  onRequestClose: () => void;
}

/** Greets a user once after their account was linked to the single sign-on. */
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
