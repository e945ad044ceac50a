import type { ReactNode } from 'react';
import { Icon } from '../icons/Icon';
import { meetsContrastRatio } from '../resolvers/meetsContrastRatio';
import { parseColor } from '../resolvers/parseColor';
import { toHexColor } from '../resolvers/toHexColor';
import { Text } from '../text/Text';
import type { Theme } from '../theme/Theme';
import { useTheme } from '../theme/useTheme';
import type { AnyColor, RawColor } from '../tokens/ColorName';
import { LogoDisc, type LogoDiscProps } from './LogoDisc';
import { LogoPicture } from './LogoPicture';

const ICON_SHARE = 0.625;
const SMALLEST_BOLD_SIZE = 24;
const TEXT_RATIO = 4.5;

const LETTER_STYLES: Partial<Record<number, typeof Text.Tracked>> = {
  32: Text.ParagraphRegular,
  36: Text.ParagraphRegular,
  40: Text.ParagraphRegular,
  48: Text.HeadingSmall,
  64: Text.HeadingSmall,
  80: Text.HeadingRegular,
};

export interface ServiceLogoUIProps extends LogoDiscProps {
  logoURL?: string | null | undefined;
  name?: string | undefined;
  serviceColor?: AnyColor | undefined;
  isInactive?: boolean | undefined;
  isPayroll?: boolean | undefined;
  /** Shows nothing, instead of the first letter of the name, if there is no picture. */
  hideFallback?: boolean | undefined;
}

function getFill(
  theme: Theme,
  { serviceColor, isInactive, isPayroll }: ServiceLogoUIProps,
): RawColor {
  if (isInactive) return theme.color('qz-color-fill-disabled');
  if (isPayroll) return theme.color('qz-color-fill-semantic-success');
  const color = theme.color(serviceColor || 'qz-color-fill-bold');
  // Makes the color opaque, so that nothing under the logo shows through.
  const parsed = color.startsWith('rgba') ? parseColor(color) : null;
  return parsed ? toHexColor(parsed) : color;
}

interface LetterProps {
  name: string;
  size: number;
  fill: RawColor;
  isInactive: boolean;
}

function Letter({ name, size, fill, isInactive }: LetterProps) {
  const theme = useTheme();
  const LetterText = LETTER_STYLES[size] ?? Text.Tracked;
  const isInverse =
    isInactive || meetsContrastRatio('qz-color-text-inverse', fill, theme, TEXT_RATIO);
  // Takes the first code point and not `name[0]`, because a name may begin with an emoji.
  const [letter = ''] = name;
  return (
    <LetterText
      weight={size > SMALLEST_BOLD_SIZE ? 'demibold' : 'regular'}
      color={isInverse ? 'qz-color-text-inverse' : 'qz-color-text-default'}
      // The disc does not grow with the system's text size, so its letter must not grow, either.
      allowFontScaling={false}
    >
      {letter.toUpperCase()}
    </LetterText>
  );
}

/**
 * The logo of a company that the user pays or is paid by. Without a picture, it shows the first
 * letter of the company's name.
 */
export function ServiceLogoUI(props: ServiceLogoUIProps) {
  const {
    logoURL,
    name = '',
    serviceColor: _,
    size = 32,
    isInactive = false,
    hasBorder = false,
    isPayroll = false,
    hideFallback = false,
    ...disc
  } = props;
  const theme = useTheme();
  if (hideFallback && !logoURL) return null;

  const fill = getFill(theme, props);
  const hasPicture = Boolean(logoURL) && !isPayroll;
  const letter = <Letter name={name} size={size} fill={fill} isInactive={isInactive} />;

  let content: ReactNode = letter;
  if (isPayroll) {
    content = <Icon name="moneySign" size={size * ICON_SHARE} color="qz-color-icon-alwaysLight" />;
  } else if (logoURL) {
    content = (
      <LogoPicture
        key={logoURL}
        uri={logoURL}
        size={hasBorder ? size - 1 : size}
        isGrayscale={isInactive}
        color={hideFallback ? 'transparent' : fill}
        placeholder={hideFallback ? null : letter}
      />
    );
  }
  return (
    <LogoDisc
      size={size}
      hasBorder={hasBorder}
      backgroundColor={hasPicture && !isInactive ? 'transparent' : fill}
      {...disc}
    >
      {content}
    </LogoDisc>
  );
}
