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
 * The display heading, in a serif font. Its letters are higher than its lines, so the padding gives
 * them room. The negative margin removes this padding from the layout.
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
