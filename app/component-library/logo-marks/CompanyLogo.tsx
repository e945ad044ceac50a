/*
 * Composes a logo from one path for the mark and one path per word. It first computes a box in its
 * own units, from the word widths and the fixed sizes below, and places everything in it. The SVG
 * then scales that box to the requested height, and its width follows in proportion.
 */
import { G, Path, Svg } from 'react-native-svg';
import type { Theme } from '~/component-library/theme/Theme';
import { MARK } from './MARK';
import { WORDS } from './WORDS';

export interface CompanyLogoOptions {
  /** The logo stands on a dark background. */
  onDark: boolean;
  /** The mark above the name instead of before it. */
  isStacked: boolean;
  height?: number;
  theme: Theme;
}

interface CompanyLogoProps extends CompanyLogoOptions {
  name: readonly (keyof typeof WORDS)[];
}

const mark = { width: 40, height: 32, scale: 32 / 108 };
const wordGap = 8;
const capitals = 22;

/** The mark with the company's name in the display face. */
export function CompanyLogo({ name, onDark, isStacked, height, theme }: CompanyLogoProps) {
  // Two words have one gap of 8 between them. The name needs at least one word, because an empty
  // one would give a width of -8.
  const nameWidth = name.reduce(
    (width, word) => width + WORDS[word].width,
    (name.length - 1) * wordGap,
  );
  const box = isStacked
    ? { width: nameWidth, height: mark.height + wordGap + capitals + 1 }
    : { width: mark.width + 10 + nameWidth, height: mark.height };
  const markX = isStacked ? (nameWidth - mark.width) / 2 : 0;
  // Beside the mark, the baseline is at (32 + 22) / 2 = 27, so the capitals reach from 5 to 27 and
  // are centered in the height of 32. In the stacked logo, it is at 62 of 63.
  const baseline = isStacked ? mark.height + wordGap + capitals : (mark.height + capitals) / 2;
  const drawnHeight = height ?? box.height;

  const nameStart = isStacked ? 0 : mark.width + 10;
  const startOf = (index: number) =>
    name.slice(0, index).reduce((x, word) => x + WORDS[word].width + wordGap, nameStart);

  return (
    <Svg
      width={(drawnHeight * box.width) / box.height}
      height={drawnHeight}
      viewBox={`0 0 ${box.width} ${box.height}`}
      fill="none"
    >
      <Path
        d={MARK}
        fill={theme.color(onDark ? 'qz-color-fill-alwaysLight' : 'qz-color-fill-brand')}
        transform={`translate(${markX} 0) scale(${mark.scale}) translate(-12 -30)`}
      />
      <G fill={theme.color(onDark ? 'qz-color-text-alwaysLight' : 'qz-color-text-alwaysDark')}>
        {name.map((word, index) => (
          <Path
            key={word}
            d={WORDS[word].data}
            transform={`translate(${startOf(index)} ${baseline})`}
          />
        ))}
      </G>
    </Svg>
  );
}
