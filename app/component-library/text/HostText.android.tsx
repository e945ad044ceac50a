import { type ComponentProps, useContext } from 'react';
import { Text } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import { getTextScale } from './getTextScale';
import { scaleTextStyle } from './scaleTextStyle';
import { SystemTextSizeContext } from './SystemTextSizeContext';

export type HostTextProps = ComponentProps<typeof Text>;

/**
 * The base component of all text styles. It scales its text itself, because Android applies the
 * maximum text size to the letters, but not to the line height.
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
