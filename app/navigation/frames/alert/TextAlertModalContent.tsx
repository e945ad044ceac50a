/*
 * Lays out the parts of an alert and remembers which of its buttons is running. That index is the
 * only state: a button reports its press through `setPressed` and gets back a status derived from
 * the index, so one running action blocks the other buttons.
 */
import { useState } from 'react';
import { Box, Text } from '~/component-library';
import type { AlertButton, AlertParams } from '~/navigation/helpers/alertParams';
import { TextAlertButton, type ButtonStatus } from './TextAlertButton';

interface Props extends Pick<AlertParams, 'icon' | 'header' | 'title' | 'message' | 'buttons'> {
  closeButton: boolean;
  onRequestClose: () => void;
}

const OK: AlertButton = { text: 'OK', variant: 'secondary', closeOnPress: true };

/**
 * With three buttons and `pressed` at 1, the middle one is `pressed` and the others are
 * `anotherButtonPressed`. The check is for null because 0 is a valid index.
 */
const status = (pressed: number | null, index: number): ButtonStatus => {
  if (pressed === null) return 'idle';
  return pressed === index ? 'pressed' : 'anotherButtonPressed';
};

export function TextAlertModalContent(props: Props) {
  const { icon, header, title, message, buttons, closeButton, onRequestClose } = props;
  const [pressed, setPressed] = useState<number | null>(null);
  // A missing or empty list gives a single OK button if the alert can be closed, and otherwise
  // none.
  const shown = buttons?.length ? buttons : closeButton ? [OK] : [];
  return (
    <Box minWidth={250}>
      {header}
      <Box p={3} gap={2}>
        {icon}
        {title != null && (
          <Text.LabelRegular weight="demibold" accessibilityRole="header">
            {title}
          </Text.LabelRegular>
        )}
        {typeof message === 'string' ? (
          <Text.ParagraphLarge color="qz-color-text-subtle">{message}</Text.ParagraphLarge>
        ) : (
          message
        )}
        {shown.map((button, index) => (
          <TextAlertButton
            key={`${index}-${button.text}`}
            alertTitle={title ?? ''}
            button={button}
            status={status(pressed, index)}
            setPressed={(isPressed) => setPressed(isPressed ? index : null)}
            onRequestClose={onRequestClose}
          />
        ))}
      </Box>
    </Box>
  );
}
