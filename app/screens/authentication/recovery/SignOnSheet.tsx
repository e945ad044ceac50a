import type { ReactNode } from 'react';
import { Box, Button } from '~/component-library';
import { CentredLink } from '../parts/CentredLink';
import { useUnidentifiedSupportChat } from './useUnidentifiedSupportChat';

interface Props {
  children: ReactNode;
  buttonLabel: string;
  onContinue: () => void;
  onRequestClose: () => void;
}

/** A sheet about a sign-in that failed, with a way on and one to the support. */
export function SignOnSheet({ children, buttonLabel, onContinue, onRequestClose }: Props) {
  const contactSupport = useUnidentifiedSupportChat();
  const closeAnd = (goOn: () => void) => () => {
    onRequestClose();
    goOn();
  };
  return (
    <Box ph={3} pt={4} pb={4} gap={3}>
      <Box gap={1}>{children}</Box>
      <Button width="full-width" label={buttonLabel} onPress={closeAnd(onContinue)} />
      <CentredLink label="Contact Support" onPress={closeAnd(contactSupport)} />
    </Box>
  );
}
