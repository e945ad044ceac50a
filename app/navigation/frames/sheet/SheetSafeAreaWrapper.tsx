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

/** There the frame scrolls, whatever it holds. */
const IS_BROWSER = Platform.OS === 'web';

const TOP_CORNERS = {
  topLeft: 'qz-dimension-border-radius-large',
  topRight: 'qz-dimension-border-radius-large',
} as const;

/** The body of a sheet, clear of the system's own bar at the bottom and of the keyboard. */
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
        // Long lists inside scroll by themselves.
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
