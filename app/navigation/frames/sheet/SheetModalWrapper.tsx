import { type ReactNode, useCallback, useRef } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type ColorName, KeyboardAvoidingView, useKeyboardVisible } from '~/component-library';
import { TapOutsideToClose } from '../alert/TapOutsideToClose';
import { SheetBody } from './SheetBody';
import { SheetSafeAreaWrapper } from './SheetSafeAreaWrapper';
import { SheetTop } from './SheetTop';
import { useSheetMotion } from './useSheetMotion';

export interface SheetSettings {
  adjustSafeArea?: boolean;
  /**
   * Whether the user may close the sheet by dragging it or by tapping outside. The content can
   * always close it.
   */
  canClose?: boolean;
  isDraggable?: boolean;
  hideDragHandle?: boolean;
  sheetBackgroundColor?: ColorName;
  overflow?: 'hidden' | 'visible';
  sheetClosingHandlerZIndex?: number;
  allowKeyboardToOverlaySheet?: boolean;
  useDeprecatedKeyboardAvoidance?: boolean;
  isNavMenu?: boolean;
  /**
   * Whether the content scrolls on its own, so that the sheet must not scroll it. Ignored without
   * `useDeprecatedKeyboardAvoidance`.
   */
  scrollsItself?: boolean;
}

interface Props extends SheetSettings {
  header?: ReactNode;
  onClosed: () => void;
  children: ReactNode;
}

/** The minimum distance between the status bar and a sheet, in px. */
const GAP_ABOVE = 24;

/**
 * The style that makes a sheet's body scroll in a browser if the sheet is taller than the window.
 */
const SCROLLING = Platform.OS === 'web' && ({ overflowY: 'auto' } as unknown as ViewStyle);

/**
 * A sheet at the bottom of the window. It is as tall as its content, but never covers the status
 * bar.
 */
export function SheetModalWrapper(props: Props) {
  const { canClose = true, isDraggable = true, adjustSafeArea = true, onClosed } = props;
  const { sheetBackgroundColor = 'qz-color-fill-default', allowKeyboardToOverlaySheet } = props;
  const { top } = useSafeAreaInsets();
  const keyboardVisible = useKeyboardVisible();

  // Calls `onClosed` only once, because the user may tap outside while a drag is already closing
  // the sheet.
  const isDismissed = useRef(false);
  const dismiss = useCallback(() => {
    if (isDismissed.current) return;
    isDismissed.current = true;
    onClosed();
  }, [onClosed]);
  const canDrag = canClose && isDraggable;
  const { drag, pull, letGo, sink, sheetHeight, sheetStyle } = useSheetMotion({
    canDrag,
    onDismissed: dismiss,
  });

  return (
    <KeyboardAvoidingView
      behavior="padding"
      // Makes room for the keyboard only with `useDeprecatedKeyboardAvoidance`. Without this
      // setting, the sheet's body scrolls instead.
      enabled={Boolean(props.useDeprecatedKeyboardAvoidance) && !allowKeyboardToOverlaySheet}
      style={[styles.window, { paddingTop: top + GAP_ABOVE }]}
    >
      {canClose && (
        <View style={[StyleSheet.absoluteFill, { zIndex: props.sheetClosingHandlerZIndex }]}>
          <TapOutsideToClose
            onRequestClose={() => {
              sink();
              dismiss();
            }}
          />
        </View>
      )}
      <Animated.View
        accessibilityViewIsModal
        style={[styles.sheet, sheetStyle]}
        onLayout={({ nativeEvent }) => sheetHeight.set(nativeEvent.layout.height)}
      >
        <Box
          flexShrink={1}
          overflow={props.overflow ?? 'hidden'}
          borderRadius={{
            topLeft: 'qz-dimension-border-radius-large',
            topRight: 'qz-dimension-border-radius-large',
          }}
          backgroundColor={sheetBackgroundColor}
        >
          <GestureDetector gesture={drag}>
            <View collapsable={false}>
              <SheetTop header={props.header} hasDragHandle={!props.hideDragHandle} />
            </View>
          </GestureDetector>
          <SheetBody
            {...{ canDrag, pull, letGo }}
            style={[styles.body, props.overflow !== 'visible' && SCROLLING]}
          >
            <SheetSafeAreaWrapper
              {...props}
              {...{ adjustSafeArea, keyboardVisible, sheetBackgroundColor }}
            />
          </SheetBody>
        </Box>
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  sheet: { flexShrink: 1 },
  body: { flexShrink: 1 },
});
