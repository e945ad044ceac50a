/*
 * Frames a screen whose content scrolls beneath a fixed footer and fades out above it. Because the
 * footer lies over the scroll area, a spacer at the end of the content keeps room for it. Layout,
 * content size and scroll events all go to `measure`, which decides whether the end is in view.
 */
import { useRef, type ReactNode } from 'react';
import {
  Box,
  BoxGradient,
  convertToRgba,
  KeyboardAvoidingView,
  SafeAreaBox,
  ScrollBox,
  useKeyboardVisible,
  usePxToBaseUnits,
  useTheme,
  useToastFloor,
} from '~/component-library';

interface Props {
  children: ReactNode;
  footer?: ReactNode;
  /** Called once the end of the content is visible, even if the content fits without scrolling. */
  onScrollToBottom?: () => void;
}

const SURFACE = 'qz-color-surface-default';
const FOOTER_HEIGHT = 96;
/**
 * Together with the footer this gives a spacer of 96 + 64 = 160, so the last line can be scrolled
 * clear of both.
 */
const FADE_HEIGHT = 64;
/**
 * With 600 visible of 1000, an offset of 380 already counts as the end, since 980 >= 1000 - 20.
 */
const NEAR_BOTTOM = 20;
const CONTENT = { flexGrow: 1, paddingHorizontal: 24, paddingTop: 16 };

export function BaseScreen({ children, footer, onScrollToBottom }: Props) {
  // The gradient starts from this same color at zero opacity, so it needs the resolved value.
  const surface = useTheme().color(SURFACE);
  const toBaseUnits = usePxToBaseUnits();
  const toastFloor = useToastFloor();
  // While the user types, the content does not fade out behind the footer, because the keyboard
  // leaves little space.
  const isTyping = useKeyboardVisible();
  // Kept in a ref, because state would cause a render with each scroll event. Zero means not
  // measured yet.
  const sizes = useRef({ visible: 0, content: 0, offset: 0 });
  const measure = (change: Partial<typeof sizes.current>) => {
    const { visible, content, offset } = Object.assign(sizes.current, change);
    // Without the checks for zero, a layout event that comes before the content is measured would
    // count as the end.
    if (visible > 0 && content > 0 && visible + offset >= content - NEAR_BOTTOM) {
      // Can run again with each event near the end, so the callback has to tolerate repeated
      // calls.
      onScrollToBottom?.();
    }
  };

  return (
    <KeyboardAvoidingView flex={1}>
      <SafeAreaBox edges={isTyping ? [] : ['bottom']} flex={1} backgroundColor={SURFACE}>
        <Box flex={1}>
          <ScrollBox
            flex={1}
            mb={footer && isTyping ? toBaseUnits(FOOTER_HEIGHT) : 0}
            contentContainerStyle={CONTENT}
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={16}
            onLayout={({ nativeEvent }) => measure({ visible: nativeEvent.layout.height })}
            onContentSizeChange={(_, content) => measure({ content })}
            onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
          >
            {children}
            {footer ? <Box height={FOOTER_HEIGHT + FADE_HEIGHT} /> : null}
          </ScrollBox>
          {footer ? (
            <Box position="absolute" left={0} right={0} bottom={0} pointerEvents="box-none">
              {!isTyping && (
                <BoxGradient
                  height={FADE_HEIGHT}
                  colors={[convertToRgba(surface, 0), surface]}
                  pointerEvents="none"
                />
              )}
              <Box
                onLayout={toastFloor}
                height={FOOTER_HEIGHT}
                justifyContent="flex-end"
                backgroundColor={SURFACE}
              >
                {footer}
              </Box>
            </Box>
          ) : null}
        </Box>
      </SafeAreaBox>
    </KeyboardAvoidingView>
  );
}
