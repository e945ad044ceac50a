import { StyleSheet } from 'react-native';
import { Pressable } from '~/component-library';

/**
 * Makes a card pressable that contains buttons. It lies behind them, because browsers do not allow
 * nested buttons. Everything else above it must let touches through.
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
