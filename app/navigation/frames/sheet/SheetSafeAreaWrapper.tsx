import type { ReactNode } from 'react';
import { type ColorName, KeyboardScrollBox, SafeAreaBox } from '~/component-library';

interface Props {
  adjustSafeArea: boolean;
  allowKeyboardToOverlaySheet?: boolean;
  useDeprecatedKeyboardAvoidance?: boolean;
  keyboardVisible: boolean;
  sheetBackgroundColor: ColorName;
  children: ReactNode;
}

const BOTTOM = ['bottom'] as const;
const NONE = [] as const;

const TOP_CORNERS = {
  topLeft: 'qz-dimension-border-radius-large',
  topRight: 'qz-dimension-border-radius-large',
} as const;

/** The body of a sheet, clear of the system's own bar at the bottom and of the keyboard. */
export function SheetSafeAreaWrapper({
  adjustSafeArea,
  allowKeyboardToOverlaySheet = false,
  useDeprecatedKeyboardAvoidance = false,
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
        {children}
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
