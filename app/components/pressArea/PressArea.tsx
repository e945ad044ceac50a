import { StyleSheet } from 'react-native';
import { Pressable } from '~/component-library';

/**
 * Makes a card pressable that holds buttons of its own. It lies behind them, since buttons can't
 * nest in a browser; what lies over it and isn't a button has to let touches through.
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
