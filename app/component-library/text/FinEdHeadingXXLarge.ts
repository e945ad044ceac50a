import type { TextStyle } from 'react-native';
import { fontStyles } from '../fonts/fontStyles';
import { styled } from '../styling/styled';
import type { ColorName } from '../tokens/ColorName';

interface Props {
  align?: TextStyle['textAlign'] | undefined;
  color?: ColorName | undefined;
}

export const FinEdHeadingXXLargeMetricsConfig = {
  defaults: ['align', 'color'],
  align: 'left',
  color: 'qz-color-text-default',
} as const;

/**
 * A large heading in a serif font. Its letters are taller than the line height, so the padding
 * keeps them from being cut off. The negative margin prevents this padding from adding space around
 * the heading.
 */
export const FinEdHeadingXXLarge = styled.Text.withConfig({
  displayName: 'FinEdHeadingXXLargeText',
})<Props>`
  font-size: 48px;
  line-height: 48px;
  letter-spacing: -1.44px;
  padding: 8px 0;
  margin: -8px 0;
  ${fontStyles.getFontCSS({ family: 'Dadezu Davidir', weight: 'medium' })}
  ${({ align }) => align && `text-align: ${align};`}
  color: ${({ theme, color }) => theme.color(color ?? 'qz-color-text-default')};
`;
