import { isValidElement, type ReactElement } from 'react';
import { Button } from '../button/Button';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { ThemeProvider } from '../theme/ThemeProvider';

export interface ToastButton {
  label: string;
  accessibilityLabel?: string | undefined;
  onPress: () => unknown;
  iconLeft?: IconName | undefined;
}

export type ToastActionConfig =
  ReactElement | { actionType: 'dismiss' } | { actionType: 'button'; button: ToastButton };

interface Props {
  action?: ToastActionConfig | null | undefined;
  fadeOut: () => void;
}

// Toasts are light in the dark color scheme, too, so their buttons always use the light theme.
const LIGHT = { colorScheme: 'light' } as const;

/** The button or other content to the right of a toast's text. */
export function ToastAction({ action, fadeOut }: Props) {
  if (!action) return null;
  if (isValidElement(action)) return action;

  if (action.actionType === 'dismiss') {
    return (
      <Box alignSelf="flex-start">
        <Pressable
          accessibilityLabel="Close notification"
          accessibilityHint="Will close the notification."
          hitSlop={12}
          onPress={fadeOut}
        >
          <Icon name="close" color="qz-color-icon-alwaysDark" />
        </Pressable>
      </Box>
    );
  }

  const { onPress, ...button } = action.button;
  return (
    <ThemeProvider theme={LIGHT}>
      <Button
        {...button}
        variant="primaryOnDark"
        size="medium"
        onPress={() => {
          // Closes the toast without waiting for `onPress`. If the action fails, it must report the
          // error itself.
          void onPress();
          fadeOut();
        }}
      />
    </ThemeProvider>
  );
}
