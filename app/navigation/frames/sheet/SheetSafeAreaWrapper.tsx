import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import {
  type ColorName,
  KeyboardScrollBox,
  SafeAreaBox,
  ScrollBoxIfNeeded,
} from '~/component-library';

interface Props {
  adjustSafeArea: boolean;
  allowKeyboardToOverlaySheet?: boolean;
  useDeprecatedKeyboardAvoidance?: boolean;
  scrollsItself?: boolean;
  keyboardVisible: boolean;
  sheetBackgroundColor: ColorName;
  children: ReactNode;
}

const BOTTOM = ['bottom'] as const;
const NONE = [] as const;

/**
 * In a browser, `SheetModalWrapper` already scrolls the sheet's body, so a second scroll view is
 * left out.
 */
const IS_BROWSER = Platform.OS === 'web';

const TOP_CORNERS = {
  topLeft: 'qz-dimension-border-radius-large',
  topRight: 'qz-dimension-border-radius-large',
} as const;

/**
 * The body of a sheet. Keeps its content clear of the keyboard and of the system bar at the bottom.
 */
export function SheetSafeAreaWrapper({
  adjustSafeArea,
  allowKeyboardToOverlaySheet = false,
  useDeprecatedKeyboardAvoidance = false,
  scrollsItself = false,
  keyboardVisible,
  sheetBackgroundColor,
  children,
}: Props) {
  if (useDeprecatedKeyboardAvoidance) {
    return (
      <SafeAreaBox
        // Limits the body to the window's height, so that long lists inside can scroll.
        flexShrink={1}
        edges={adjustSafeArea && !keyboardVisible ? BOTTOM : NONE}
        backgroundColor={sheetBackgroundColor}
        borderRadius={TOP_CORNERS}
      >
        {scrollsItself || IS_BROWSER ? (
          children
        ) : (
          <ScrollBoxIfNeeded keyboardShouldPersistTaps="handled">{children}</ScrollBoxIfNeeded>
        )}
      </SafeAreaBox>
    );
  }
  return (
    <KeyboardScrollBox
      flexGrow={0}
      enabled={!allowKeyboardToOverlaySheet}
      keyboardShouldPersistTaps="handled"
      bounces={false}
    >
      <SafeAreaBox edges={adjustSafeArea ? BOTTOM : NONE} backgroundColor={sheetBackgroundColor}>
        {children}
      </SafeAreaBox>
    </KeyboardScrollBox>
  );
}
