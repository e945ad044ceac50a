import type { ReactNode } from 'react';
import { fontStyles } from '../fonts/fontStyles';
import { useIsLinkPressed } from '../link/LinkPressedContext';
import {
  getLinkBorderColor,
  getLinkColor,
  linkThemeConfig,
  type LinkVariant,
} from '../link/linkThemeConfig';
import { styled } from '../styling/styled';

export const LinkInlineMetricsConfig = { defaults: ['variant'], variant: 'primary' } as const;

const LinkStyle = styled.Text.withConfig({ displayName: 'LinkStyle' })<{
  variant: LinkVariant;
  isPressed: boolean;
}>`
  ${fontStyles.getFontCSS({ family: 'ZUDO Text', weight: 'medium' })}
  color: ${({ theme, variant, isPressed }) =>
    theme.color(linkThemeConfig[variant][getLinkColor(isPressed)])};
  text-decoration: underline
    ${({ theme, variant, isPressed }) =>
      theme.color(linkThemeConfig[variant][getLinkBorderColor(isPressed)])};
`;

interface Props {
  variant?: LinkVariant | undefined;
  children?: ReactNode;
}

/** The underlined words inside a `LinkInline`, which handles the presses. */
export const WithLinkInline = ({ variant = 'primary', children }: Props) => (
  <LinkStyle variant={variant} isPressed={useIsLinkPressed()}>
    {children}
  </LinkStyle>
);
