/*
 * Styles a few words inside a longer text. The component passes its properties on to a styled
 * text, whose template adds a piece of CSS for those that are set and nothing for the others.
 */
import type { ReactNode } from 'react';
import { fontStyles } from '../fonts/fontStyles';
import { styled } from '../styling/styled';
import type { ColorName } from '../tokens/ColorName';
import type { TextWeight } from './TextStyleProps';

interface DecorationProps {
  color?: ColorName | undefined;
  bgColor?: ColorName | undefined;
  weight?: TextWeight | undefined;
  italic?: boolean | undefined;
  underline?: boolean | undefined;
  strikethrough?: boolean | undefined;
}

/**
 * Both lines go into one `text-decoration`, because a second declaration would replace the first.
 * If `color` is set, they are drawn in it, as in `underline line-through #111111`. Setting
 * `weight` or `italic` also sets the font family, so the part then uses ZUDO Text even inside a
 * text in another font.
 */
const DecoratedText = styled.Text.withConfig({ displayName: 'DecoratedText' })<DecorationProps>`
  ${({ theme, color }) => color && `color: ${theme.color(color)};`}
  ${({ theme, bgColor }) => bgColor && `background-color: ${theme.color(bgColor)};`}
  ${({ theme, color, underline, strikethrough }) => {
    const lines = [underline && 'underline', strikethrough && 'line-through'].filter(Boolean);
    if (lines.length === 0) return null;
    return `text-decoration: ${lines.join(' ')} ${color ? theme.color(color) : ''};`;
  }}
  ${({ weight, italic }) =>
    (weight || italic) &&
    fontStyles.getFontCSS({ family: 'ZUDO Text', weight, style: italic ? 'italic' : 'normal' })}
`;

/**
 * A part of a text with its own style. Properties that are not set have the same value as in the
 * surrounding text.
 */
export const Decoration = ({
  color,
  bgColor,
  weight,
  italic,
  underline,
  strikethrough,
  children,
}: DecorationProps & { children?: ReactNode }) => (
  <DecoratedText {...{ color, bgColor, weight, italic, underline, strikethrough }}>
    {children}
  </DecoratedText>
);
