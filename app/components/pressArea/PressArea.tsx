import { StyleSheet } from 'react-native';
import { Pressable } from '~/component-library';

/**
 * Makes a whole card pressable. The press area lies behind the card's content, because browsers do
 * not allow buttons inside a button. Set `pointerEvents="none"` on texts and images, so touches
 * reach the press area.
 */
export const PressArea = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    style={StyleSheet.absoluteFill}
    pressedStyle="none"
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
  />
);
