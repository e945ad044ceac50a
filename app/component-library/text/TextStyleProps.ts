import type { TextStyle } from 'react-native';
import type { OpacityName } from '../tokens/TokenName';
import type { ColorName } from '../tokens/ColorName';

export type TextWeight = 'regular' | 'medium' | 'demibold';

/** What every text style takes beside the native text properties. */
export interface TextStyleProps {
  color?: ColorName | undefined;
  align?: TextStyle['textAlign'] | undefined;
  weight?: TextWeight | undefined;
  italic?: boolean | undefined;
  decoration?: 'underline' | 'line-through' | undefined;
  uppercase?: boolean | undefined;
  /** Capitalises each word, unless `uppercase` is set. */
  titlecase?: boolean | undefined;
  /** Font size in px; the line height stays. */
  size?: number | undefined;
  lineHeight?: number | undefined;
  letterSpacing?: number | undefined;
  flex?: number | undefined;
  opacity?: OpacityName | undefined;
  whiteSpace?: 'normal' | 'nowrap' | undefined;
}
