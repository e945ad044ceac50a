import { StyleSheet } from 'react-native';
import { Pressable } from '~/component-library';

/**
 * Makes a whole card pressable. The press area lies behind the card's buttons, because browsers do
 * not allow buttons inside a button. Set `pointerEvents` on all other content, so it lets touches
 * through.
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
