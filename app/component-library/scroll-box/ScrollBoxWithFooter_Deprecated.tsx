import { type ReactNode, type Ref, useState } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { useIsScreenReaderEnabled } from '../accessibility/useIsScreenReaderEnabled';
import { Box } from '../primitives/Box';
import {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
} from '../primitives/KeyboardAvoidingView';
import { SafeAreaBox } from '../primitives/SafeAreaBox';
import { ScrollBox } from '../primitives/ScrollBox';
import { useKeyboardVisible } from '../screen/useKeyboardVisible';
import { useMediaQueries } from '../screen/useMediaQueries';
import type { ColorName } from '../tokens/ColorName';
import { FooterShadow } from './FooterShadow';
import { useRafThrottledValue } from './useRafThrottledValue';

type ScrollProps = Pick<
  ScrollViewProps,
  'onScroll' | 'keyboardShouldPersistTaps' | 'bounces' | 'overScrollMode'
>;

export interface ScrollBoxWithFooterProps
  extends ScrollProps, Omit<KeyboardAvoidingViewProps, 'children' | 'color'> {
  children?: ReactNode;
  footer?: ReactNode;
  scrollRef?: Ref<ScrollViewInstance> | undefined;
  disableShadow?: boolean | undefined;
  /**
   * Halves the footer's bottom padding on all screens. By default, it is halved only on small
   * screens and above the keyboard.
   */
  disablePadding?: boolean | undefined;
  /**
   * Removes the footer's bottom padding wherever it would otherwise be halved (see
   * `disablePadding`).
   */
  removeBottomPadding?: boolean | undefined;
  color?: ColorName | undefined;
  footerColor?: ColorName | undefined;
}

const UNMEASURED = 1;
const HIDDEN = { opacity: 0 };

/**
 * A scrolling area above a fixed footer, for screens with a form. The area scrolls only if its
 * content does not fit.
 */
export function ScrollBoxWithFooter_Deprecated({
  children,
  footer,
  scrollRef,
  onScroll,
  keyboardShouldPersistTaps,
  bounces = true,
  overScrollMode = 'auto',
  disableShadow = false,
  disablePadding = false,
  removeBottomPadding = false,
  color = 'qz-color-surface-default',
  footerColor = 'qz-component-screenFooter-fill-primary',
  ...frame
}: ScrollBoxWithFooterProps) {
  const [viewportHeight, setViewportHeight] = useState(UNMEASURED);
  const [contentHeight, setContentHeight] = useState(UNMEASURED);
  const isMeasured = viewportHeight !== UNMEASURED && contentHeight !== UNMEASURED;
  // A difference of less than 1 px is only a rounding error.
  const isOverflowing = useRafThrottledValue(isMeasured && contentHeight - viewportHeight >= 1);

  const { isSmallScreen } = useMediaQueries();
  const isKeyboardVisible = useKeyboardVisible();
  const isScreenReaderEnabled = useIsScreenReaderEnabled();

  const hasLessRoom = isSmallScreen || disablePadding || isKeyboardVisible;
  const lessRoom = removeBottomPadding ? 0 : 3;

  return (
    <KeyboardAvoidingView flex={1} backgroundColor={color} {...frame}>
      <ScrollBox
        ref={scrollRef}
        onScroll={onScroll}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        bounces={bounces}
        overScrollMode={overScrollMode}
        scrollEnabled={isOverflowing}
        onLayout={(event) => setViewportHeight(event.nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => setContentHeight(height)}
        contentContainerStyle={{ minHeight: viewportHeight }}
        style={isMeasured ? undefined : HIDDEN}
      >
        {children}
      </ScrollBox>
      <FooterShadow isShown={isOverflowing && isMeasured && !disableShadow}>
        <Box backgroundColor={footerColor} style={isMeasured ? undefined : HIDDEN}>
          <SafeAreaBox
            accessible={isScreenReaderEnabled || undefined}
            // While the keyboard is visible, it covers the system bar, so the footer needs no room
            // for the bar.
            edges={{ bottom: isKeyboardVisible ? 'off' : 'maximum' }}
            pb={hasLessRoom ? lessRoom : 6}
          >
            {footer}
          </SafeAreaBox>
        </Box>
      </FooterShadow>
    </KeyboardAvoidingView>
  );
}
