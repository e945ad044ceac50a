import { Keyboard, StyleSheet } from 'react-native';
import { Pressable, useKeyboardVisible } from '~/component-library';
import { useEscapeKey } from './useEscapeKey';

interface Props {
  onRequestClose: () => void;
  accessible?: boolean;
}

/**
 * The area around an alert or a sheet. A tap on it closes the alert or sheet, or only the keyboard
 * if that is open.
 */
export function TapOutsideToClose({ onRequestClose, accessible = true }: Props) {
  const isKeyboardVisible = useKeyboardVisible();
  useEscapeKey(onRequestClose);
  return (
    <Pressable
      accessible={accessible}
      accessibilityRole="button"
      accessibilityLabel="Close dialog"
      accessibilityHint="Press to close dialog window"
      pressedStyle="none"
      style={StyleSheet.absoluteFill}
      onPress={isKeyboardVisible ? () => Keyboard.dismiss() : onRequestClose}
    />
  );
}
