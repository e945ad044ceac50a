import { type ComponentProps, useContext } from 'react';
import { Text } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import { getTextScale } from './getTextScale';
import { scaleTextStyle } from './scaleTextStyle';
import { SystemTextSizeContext } from './SystemTextSizeContext';

export type HostTextProps = ComponentProps<typeof Text>;

/**
 * The text view that every text style draws with. Android would keep only the letters within the
 * limit, and enlarge their lines by the user's whole text size.
 */
export function HostText({
  allowFontScaling,
  maxFontSizeMultiplier,
  style,
  ...props
}: HostTextProps) {
  useContext(SystemTextSizeContext);
  const scale = allowFontScaling === false ? 1 : getTextScale(maxFontSizeMultiplier);
  return (
    <Text
      {...adaptAccessibility(props)}
      allowFontScaling={false}
      style={scaleTextStyle(style, scale)}
    />
  );
}
