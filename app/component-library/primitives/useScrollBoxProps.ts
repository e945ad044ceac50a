import { useContext } from 'react';
import {
  Platform,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import type { LayoutProps } from '../styling/LayoutProps';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';
import { splitScrollLayout } from './splitScrollLayout';

// Without this inset, the scroll indicator of a full-width list may appear in the middle of the
// screen.
const SCROLLING = { scrollEventThrottle: 16, scrollIndicatorInsets: { right: 1 } };

// Lets the browser handle only vertical drags, so that components on the page can be swiped
// horizontally.
const { upAndDown } = StyleSheet.create({
  upAndDown: { touchAction: 'pan-y pinch-zoom' } as ViewStyle,
});

export interface SafeBottomProps {
  /**
   * Adds room below the content, so that the system bar does not cover its end. Needed if the box
   * reaches the bottom edge of the screen.
   */
  safeBottom?: boolean | undefined;
}

function addBottomPadding(style: StyleProp<ViewStyle>, inset: number): StyleProp<ViewStyle> {
  const {
    padding,
    paddingVertical = padding,
    paddingBottom = paddingVertical,
  } = StyleSheet.flatten(style) ?? {};
  const own = typeof paddingBottom === 'number' ? paddingBottom : 0;
  return [style, { paddingBottom: own + inset }];
}

/**
 * Converts the properties of a scrolling `Box`, such as paddings, to those of a native scroll view.
 */
export function useScrollBoxProps<Props extends ScrollViewProps & LayoutProps & SafeBottomProps>({
  safeBottom = false,
  ...props
}: Props) {
  const theme = useTheme();
  const inset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const { frame, content } = splitScrollLayout(props);
  // The frame of a horizontal box must be a row. In a column, the content would be only as wide as
  // the frame, and the user could not scroll to its end.
  if (props.horizontal) frame.flexDirection = 'row';
  const { style: contentStyle } = resolveLayout(theme, 'box', content);
  const native = adaptAccessibility(resolveLayout(theme, 'box', frame));
  const ownContentStyle = [contentStyle, props.contentContainerStyle];
  return {
    ...SCROLLING,
    indicatorStyle: theme.colorScheme === 'dark' ? ('white' as const) : ('black' as const),
    ...native,
    ...(Platform.OS === 'web' && !props.horizontal && { style: [upAndDown, native.style] }),
    contentContainerStyle:
      safeBottom && inset > 0 ? addBottomPadding(ownContentStyle, inset) : ownContentStyle,
  };
}
