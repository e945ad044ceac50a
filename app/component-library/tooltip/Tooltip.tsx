/*
 * Shows a popover with an arrow next to an anchor view, in three stages. After mounting, it asks
 * the anchor for its position in the window. Once that is known and the parent sets `visible`, the
 * popover is laid out with zero opacity to learn its size. With the size, `placeTooltip` gives the
 * final position, and the tooltip counts as open. The parent owns `visible`, so each way of
 * closing only calls `onRequestClose`.
 */
import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import {
  BackHandler,
  type HostInstance,
  type LayoutChangeEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useLatest } from '~/utilities/react/useLatest';
import { Overlay } from '../overlay/Overlay';
import { Pressable } from '../pressable/Pressable';
import { useAccidentalPressGuard } from '../pressable/useAccidentalPressGuard';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { type Anchor, placeTooltip } from './placeTooltip';
import { useKeyboardEntry } from './useKeyboardEntry';

export interface TooltipProps {
  content: ReactNode;
  visible: boolean;
  /** The background color of the tooltip. */
  color?: ColorName | undefined;
  borderRadius?: number | undefined;
  /**
   * The preferred side. `placeTooltip` takes the other one if the tooltip fits only there.
   */
  placement?: 'top' | 'bottom' | undefined;
  /** The view that the tooltip explains. */
  anchorRef: RefObject<HostInstance | null>;
  /**
   * Also called by the hardware Back button and, in a browser, by the Escape key.
   */
  onRequestClose?: (() => unknown) | undefined;
  /**
   * Called when the user presses the anchor while the tooltip is open. The tooltip closes first.
   */
  onAnchorPress?: (() => void) | undefined;
  /**
   * Called at each opening, but not before the popover's size is known.
   */
  onOpenComplete?: (() => void) | undefined;
  children?: ReactNode;
}

const ANCHOR_STEP = 4;
/**
 * Also the gap between anchor and popover. The arrow's center lies on the popover's edge, so its
 * tip covers about 8.5 of these 12 px.
 */
const ARROW = 12;

/** Shows `content` next to a view. A press outside of the tooltip calls `onRequestClose`. */
export function Tooltip({
  content,
  visible,
  color = 'qz-color-fill-default',
  borderRadius = 12,
  placement = 'top',
  anchorRef,
  onRequestClose,
  onAnchorPress,
  onOpenComplete,
  children,
}: TooltipProps) {
  const theme = useTheme();
  const window = useWindowDimensions();
  const [anchor, setAnchor] = useState<Anchor>();
  const [size, setSize] = useState<{ width: number; height: number }>();

  useEffect(() => {
    anchorRef.current?.measureInWindow((x, y, width, height) =>
      setAnchor((known) => known ?? { x: x - (x % ANCHOR_STEP), y, width, height }),
    );
  }, [anchorRef]);

  const isShown = visible && anchor !== undefined;
  // The size outlives closing, so a later opening starts with the last known size.
  const isOpen = isShown && size !== undefined;
  useAccidentalPressGuard(isShown);
  // The effects read the callbacks from here instead of depending on them, so a new function from
  // the parent does not call `onOpenComplete` again.
  const calls = useLatest({ onRequestClose, onOpenComplete });
  useEffect(() => {
    if (isOpen) calls.current.onOpenComplete?.();
  }, [calls, isOpen]);
  useEffect(() => {
    if (!isShown) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      calls.current.onRequestClose?.();
      // Tells React Native that the press is handled. Otherwise, Back would also leave the screen.
      return true;
    });
    return () => subscription.remove();
  }, [calls, isShown]);

  const enter = useKeyboardEntry(isOpen, () => calls.current.onRequestClose?.());

  // Must stay below the hooks, because React needs the same hooks in each render.
  if (!anchor) return <View />;

  const backgroundColor = theme.color(color);
  const place = placeTooltip({ anchor, size, window, placement, arrow: ARROW });
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ width: layout.width, height: layout.height });

  return (
    <>
      {children ? <View>{children}</View> : null}
      {visible && (
        <Overlay>
          <View style={StyleSheet.absoluteFill} accessibilityViewIsModal>
            <Pressable
              testID="tooltip_backdrop"
              style={StyleSheet.absoluteFill}
              accessible={false}
              accessibilityRole="none"
              pressedStyle="none"
              actsAtOnce
              onPress={() => onRequestClose?.()}
            />
            {onAnchorPress && (
              <Pressable
                style={[
                  styles.anchor,
                  { left: anchor.x, top: anchor.y, width: anchor.width, height: anchor.height },
                ]}
                accessible={false}
                accessibilityRole="none"
                pressedStyle="none"
                actsAtOnce
                onPress={() => {
                  // Closes before `onAnchorPress`, as its contract promises.
                  onRequestClose?.();
                  onAnchorPress();
                }}
              />
            )}
            <View style={[styles.arrow, { backgroundColor }, place.arrow]} />
            <View
              ref={enter}
              onLayout={measure}
              style={[styles.popover, { backgroundColor, borderRadius }, place.popover]}
            >
              {content}
            </View>
          </View>
        </Overlay>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  anchor: { position: 'absolute' },
  popover: { position: 'absolute' },
  arrow: {
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    transform: [{ rotate: '45deg' }],
  },
});
