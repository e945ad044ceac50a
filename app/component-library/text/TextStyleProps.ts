import type { TextStyle } from 'react-native';
import type { OpacityName } from '../tokens/TokenName';
import type { ColorName } from '../tokens/ColorName';

export type TextWeight = 'regular' | 'medium' | 'demibold';

/**
 * The properties that text styles such as `Text.LabelSmall` have in addition to those of React
 * Native's `Text`.
 */
export interface TextStyleProps {
  color?: ColorName | undefined;
  align?: TextStyle['textAlign'] | undefined;
  weight?: TextWeight | undefined;
  italic?: boolean | undefined;
  decoration?: 'underline' | 'line-through' | undefined;
  uppercase?: boolean | undefined;
  /** Capitalizes the first letter of each word, unless `uppercase` is set. */
  titlecase?: boolean | undefined;
  /** The font size in px. Does not change the line height. */
  size?: number | undefined;
  lineHeight?: number | undefined;
  letterSpacing?: number | undefined;
  flex?: number | undefined;
  opacity?: OpacityName | undefined;
  whiteSpace?: 'normal' | 'nowrap' | undefined;
}
