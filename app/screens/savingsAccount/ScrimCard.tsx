import type { ReactNode } from 'react';
import { Box, Card, OwnWindow } from '~/component-library';

interface Props {
  visible: boolean;
  /** If missing, the phone's Back button does nothing. */
  onRequestClose?: () => void;
  children: ReactNode;
}

const stay = () => {};

/**
 * Shows a dialog in the middle of the screen. Everything behind it is dimmed and cannot be pressed.
 */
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
