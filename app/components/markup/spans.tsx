/*
 * Provides the inline pieces that `htmlToComponent` places inside a `Text`. They use React
 * Native's own text component, and all but the highlight take their color from the theme. The link
 * also works out its address and opens it when pressed.
 */
import type { ReactNode } from 'react';
import { Text as NativeText, type StyleProp, type TextStyle } from 'react-native';
import { fontStyles, useTheme, type ColorName } from '~/component-library';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

interface Props {
  color?: ColorName | undefined;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

const DEMIBOLD = fontStyles.getFontStyle({ family: 'ZUDO Text', weight: 'demibold' });

/**
 * The caller's `style` comes last, so it can override the weight and the theme color, as the color
 * of `em` tags does.
 */
export function Bold({ color = 'qz-color-text-default', style, children }: Props) {
  return (
    <NativeText style={[DEMIBOLD, { color: useTheme().color(color) }, style]}>
      {children}
    </NativeText>
  );
}

export function Italic({ color = 'qz-color-text-default', children }: Props) {
  return (
    <NativeText style={{ fontStyle: 'italic', color: useTheme().color(color) }}>
      {children}
    </NativeText>
  );
}

/**
 * Adds non-breaking spaces as margins. With normal spaces, a line could end with an empty
 * highlight.
 */
export const Highlight = ({ style, children }: Props) => (
  <NativeText style={style}>
    {'\u00A0'}
    {children}
    {'\u00A0'}
  </NativeText>
);

/**
 * `children` must be a string, because it serves as the address if there is no `href`.
 */
export function LinkTag({ href, children }: { href?: string | undefined; children: string }) {
  const address = (href ?? children).toLowerCase().replace(/['"]/g, '');
  const url = /^https?:\/\//.test(address) ? address : `http://${address}`;
  const color = useTheme().color('qz-color-text-default');
  return (
    <NativeText
      accessibilityRole="link"
      style={{ color, textDecorationLine: 'underline' }}
      onPress={() => void openExternalLink(url)}
    >
      {children}
    </NativeText>
  );
}
