/*
 * Draws SVG text for charts in one fixed font family, with its fill resolved from the current
 * theme.
 */
import type { ComponentProps } from 'react';
import { Text as SvgText } from 'react-native-svg';
import { type ColorName, fontStyles, useTheme } from '~/component-library';

interface Props extends Pick<ComponentProps<typeof SvgText>, 'x' | 'y' | 'textAnchor'> {
  size: number;
  color: ColorName;
  isMedium?: boolean;
  children: string;
}

const { fontFamily } = fontStyles.getFontStyle({ family: 'ZUDO Text' });

/**
 * Position, anchor and the text itself pass through in the spread, while the named props are
 * translated into SVG attributes.
 */
export const ChartLabel = ({ size, color, isMedium, ...text }: Props) => (
  <SvgText
    {...text}
    fontFamily={fontFamily}
    fontSize={size}
    fontWeight={isMedium ? '500' : '400'}
    fill={useTheme().color(color)}
  />
);
