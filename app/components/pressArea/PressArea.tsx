import { StyleSheet } from 'react-native';
import { Pressable } from '~/component-library';

/**
 * Makes a whole card pressable although it contains buttons. The press area lies behind the
 * buttons, because browsers do not allow nested buttons. All other content of the card must let
 * touches through.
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
