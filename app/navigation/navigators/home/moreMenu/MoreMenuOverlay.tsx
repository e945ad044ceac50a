/*
 * Takes its opacity from the menu's progress but its response to touches from the open state, so
 * it lets touches through as soon as closing begins, while it is still fading. The area that
 * closes the menu ends at the top edge of the sheet.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Pressable, useTheme } from '~/component-library';
import { useIsMoreMenuOpen, useMoreMenuDispatch, useMoreMenuProgress } from './MoreMenuProvider';

/** Dims the tab behind the menu. The user can tap the dimmed area to close the menu. */
export function MoreMenuOverlay({ sheetHeight }: { sheetHeight: number }) {
  const progress = useMoreMenuProgress();
  const isOpen = useIsMoreMenuOpen();
  const close = useMoreMenuDispatch('close');
  const backgroundColor = useTheme().color('qz-color-surface-scrim');
  // Moves in step with the sheet: at a progress of 0.5 the overlay has half its opacity and the
  // sheet half its height left to travel.
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }));

  return (
    <Animated.View
      pointerEvents={isOpen ? 'auto' : 'none'}
      aria-hidden={!isOpen}
      style={[StyleSheet.absoluteFill, { backgroundColor }, fade]}
    >
      <Pressable
        accessible={isOpen}
        accessibilityRole={isOpen ? 'button' : 'none'}
        accessibilityLabel="Close More menu"
        pressedStyle="none"
        onPress={close}
        style={[StyleSheet.absoluteFill, { bottom: sheetHeight }]}
      />
    </Animated.View>
  );
}
