/*
 * Renders text in the browser at the user's text size. A text with `onPress` first gets keyboard
 * handling, then its accessibility properties are adapted, and the result goes to a plain text or
 * to one that shrinks to fit. The scaled style comes last, so it replaces the style in the other
 * properties.
 */
import type { KeyboardEvent } from 'react';
import { type GestureResponderEvent, Text } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import { FittedText } from './FittedText';
import { fontScale } from './fontScale';
import type { HostTextProps } from './HostText';
import { getMaxFontSizeMultiplier } from './maxFontSizeMultiplier';
import { scaleTextStyle } from './scaleTextStyle';

/** Lets keyboard users focus and press a text that has an `onPress`. */
function withKeyboard({ onPress, ...props }: HostTextProps): HostTextProps {
  const keyboard = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      // Other keys keep their usual effect, so Tab still moves the focus.
      if (event.key !== 'Enter' && event.key !== ' ') return;
      // Otherwise the space key would also scroll the page.
      event.preventDefault();
      // Keeps elements around the text from handling the same key press.
      event.stopPropagation();
      onPress?.(event as unknown as GestureResponderEvent);
    },
  };
  // A role from the caller replaces `button`, but `tabIndex` and `onKeyDown` come last and replace
  // the caller's.
  return { accessibilityRole: 'button', ...props, onPress, ...keyboard } as HostTextProps;
}

/** The base component of all text styles. */
export function HostText({
  allowFontScaling,
  maxFontSizeMultiplier = getMaxFontSizeMultiplier(),
  adjustsFontSizeToFit,
  ...props
}: HostTextProps) {
  const scale = allowFontScaling === false ? 1 : fontScale;
  // A maximum of 0 or null means no limit. With a `fontScale` of 1.5, a limit of 1.118 gives
  // 1.118, and no limit gives 1.5.
  const limit = maxFontSizeMultiplier || Infinity;
  const adapted = adaptAccessibility(props.onPress ? withKeyboard(props) : props);
  const View = adjustsFontSizeToFit ? FittedText : Text;
  return <View {...adapted} style={scaleTextStyle(props.style, Math.min(scale, limit))} />;
}
