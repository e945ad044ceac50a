import type { ReactNode } from 'react';
import { fontStyles, type FontWeight } from '../fonts/fontStyles';
import type { OpacityName } from '../tokens/TokenName';
import { styled } from '../styling/styled';
import type { ColorName } from '../tokens/ColorName';
import type { HostTextProps } from './HostText';

interface RedactedProps {
  color?: ColorName | undefined;
  opacity?: OpacityName | undefined;
  size?: number | undefined;
  weight?: FontWeight | undefined;
}

export const RedactedMetricsConfig = {
  defaults: ['color', 'weight'],
  color: 'qz-color-text-default',
  weight: 'bold',
} as const;

const RedactedText = styled.Text.withConfig({ displayName: 'RedactedText' })<RedactedProps>`
  font-size: ${({ size }) => size ?? 14}px;
  line-height: ${({ size }) => size ?? 14}px;
  color: ${({ theme, color }) => theme.color(color ?? 'qz-color-text-default')};
  ${({ theme, opacity }) => (opacity ? `opacity: ${theme.opacity(opacity)};` : null)}
  ${({ weight }) => fontStyles.getFontCSS({ family: 'Redacted Script', weight: weight ?? 'bold' })}
`;

/**
 * Replaces each character except spaces with a stroke, so that only the length of the words is
 * visible.
 */
const toStrokes = (content: ReactNode): ReactNode =>
  typeof content === 'string' || typeof content === 'number'
    ? String(content).replace(/\S/g, '▬')
    : content;

/**
 * Shows a text as strokes. The words themselves are never rendered, so neither copying nor a screen
 * reader can reveal them.
 */
export const Redacted = ({ children, ...props }: RedactedProps & HostTextProps) => (
  <RedactedText accessibilityLabel="Redacted" {...props}>
    {Array.isArray(children) ? children.map(toStrokes) : toStrokes(children)}
  </RedactedText>
);
