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

// Without the inset the indicator of a full-width list can end up in the middle of the screen.
const SCROLLING = { scrollEventThrottle: 16, scrollIndicatorInsets: { right: 1 } };

// In the browser a page would take sideways fingers from swipes too, though it only goes up and down.
const { upAndDown } = StyleSheet.create({
  upAndDown: { touchAction: 'pan-y pinch-zoom' } as ViewStyle,
});

export interface SafeBottomProps {
  /** For what reaches down to the screen's edge: its end scrolls clear of the system's bar. */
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

/** The properties of a native scroll view that is styled like a `Box`. */
export function useScrollBoxProps<Props extends ScrollViewProps & LayoutProps & SafeBottomProps>({
  safeBottom = false,
  ...props
}: Props) {
  const theme = useTheme();
  const inset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const { frame, content } = splitScrollLayout(props);
  // A frame that is a column keeps its content as narrow as itself, and part of it out of reach.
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
