import { Keyboard, StyleSheet } from 'react-native';
import { Pressable, useKeyboardVisible } from '~/component-library';
import { useEscapeKey } from './useEscapeKey';

interface Props {
  onRequestClose: () => void;
  accessible?: boolean;
}

/** The area behind a card. With the keyboard open, the first touch only puts that away. */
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
