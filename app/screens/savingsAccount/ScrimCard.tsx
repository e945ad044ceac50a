import type { ReactNode } from 'react';
import { Box, Card, OwnWindow } from '~/component-library';

interface Props {
  visible: boolean;
  /** Without it the system's back does nothing. */
  onRequestClose?: () => void;
  children: ReactNode;
}

const stay = () => {};

/** A card in the middle of the screen, with everything else out of reach. */
export const ScrimCard = ({ visible, onRequestClose = stay, children }: Props) => (
  <OwnWindow
    transparent
    statusBarTranslucent
    animationType="fade"
    visible={visible}
    onRequestClose={onRequestClose}
  >
    <Box flex={1} justifyContent="center" p={3} backgroundColor="qz-color-surface-scrim">
      <Card variant="primary">
        <Box p={3} gap={2}>
          {children}
        </Box>
      </Card>
    </Box>
  </OwnWindow>
);
