import type { TextStyle } from 'react-native';
import { type FontSizeName, fontStyles } from '../fonts/fontStyles';
import type { OpacityName } from '../tokens/TokenName';
import { styled } from '../styling/styled';
import type { ColorName } from '../tokens/ColorName';

interface Props {
  align?: TextStyle['textAlign'] | undefined;
  color?: ColorName | undefined;
  opacity?: OpacityName | undefined;
  size?: FontSizeName | undefined;
}

export const MonospaceMetricsConfig = {
  defaults: ['color'],
  color: 'qz-color-text-subtle',
} as const;

// React Native's default font size, in px. It is set explicitly, because only a style with a font
// size grows with the user's text size.
const DEFAULT_SIZE = 14;

export const Monospace = styled.Text.withConfig({ displayName: 'MonospaceText' })<Props>`
  line-height: 20px;
  ${fontStyles.getFontCSS({ family: 'Courier' })}
  ${({ align }) => align && `text-align: ${align};`}
  color: ${({ theme, color }) => theme.color(color ?? 'qz-color-text-subtle')};
  ${({ theme, opacity }) => (opacity ? `opacity: ${theme.opacity(opacity)};` : null)}
  font-size: ${({ size }) => (size ? fontStyles.getFontSize(size) : DEFAULT_SIZE)}px;
`;
