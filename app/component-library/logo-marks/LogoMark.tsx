/*
 * Draws the symbol from `MARK` as an SVG centered in a round-cornered box that screen readers
 * treat as one image. The variant and `hasContainer` together choose a pair of colors from the
 * config object. A color token is resolved by the theme and fills a single path, while the value
 * `sunbeam` hands the drawing to a helper that fills the same path with a gradient.
 */
import { useId, type ComponentProps } from 'react';
import { ClipPath, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';
import { Box } from '~/component-library/primitives/Box';
import { useTheme } from '~/component-library/theme/useTheme';
import { MARK } from './MARK';

/** The colors of each variant, with and without a round container. `sunbeam` is a gradient. */
export const logoMarkVariantConfig = {
  velmorRed: {
    logoColor: 'qz-color-fill-brand',
    backgroundColor: 'transparent',
    logoColorWithContainer: 'qz-color-fill-brand',
    backgroundColorWithContainer: 'qz-color-fill-alwaysLight',
  },
  white: {
    logoColor: 'qz-color-fill-alwaysLight',
    backgroundColor: 'transparent',
    logoColorWithContainer: 'qz-color-fill-alwaysLight',
    backgroundColorWithContainer: 'qz-color-fill-brand',
  },
  sunbeam: {
    logoColor: 'sunbeam',
    backgroundColor: 'transparent',
    logoColorWithContainer: 'sunbeam',
    backgroundColorWithContainer: 'qz-color-fill-alwaysLight',
  },
} as const;

/**
 * `LogoMark` does not read these values. Its parameter defaults repeat them, so a new default has
 * to be entered in both places.
 */
export const LogoMarkMetricsConfig = {
  defaults: ['size', 'variant', 'hasContainer'],
  size: 32,
  variant: 'velmorRed',
  hasContainer: false,
} as const;

export interface LogoMarkProps extends Omit<ComponentProps<typeof Box>, 'children'> {
  /** Width and height in px. */
  size?: number;
  variant?: keyof typeof logoMarkVariantConfig;
  /** Shows the symbol smaller, in a round container. */
  hasContainer?: boolean;
}

/**
 * Returns only the content of an `Svg`, so it has to be rendered inside one with the 160 × 160
 * grid of `MARK`.
 */
function SunbeamMark() {
  const theme = useTheme();
  // Each symbol needs its own gradient, because a page may contain several symbols. A shared
  // gradient would disappear as soon as the symbol that defines it is hidden.
  const id = useId().replace(/\W/g, '');
  // With `userSpaceOnUse`, the gradient's coordinates are units of that grid and not pixels, so
  // the gradient scales with the symbol. Both ids carry the same unique suffix, and the `url(#…)`
  // references must match them exactly.
  return (
    <>
      <Defs>
        <LinearGradient
          id={`sunbeam-${id}`}
          gradientUnits="userSpaceOnUse"
          x1="0"
          y1="5.51215"
          x2="161.985"
          y2="152.298"
        >
          <Stop offset="0" stopColor={theme.color('qz-utility-gradient-alwaysSunbeam-start')} />
          <Stop offset="1" stopColor={theme.color('qz-utility-gradient-alwaysSunbeam-end')} />
        </LinearGradient>
        <ClipPath id={`square-${id}`}>
          <Rect width="160" height="160" />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#square-${id})`}>
        <Path d={MARK} fill={`url(#sunbeam-${id})`} />
      </G>
    </>
  );
}

export function LogoMark({
  size = 32,
  variant = 'velmorRed',
  hasContainer = false,
  accessibilityLabel = 'Velmor Money',
  accessibilityHint,
  ...layout
}: LogoMarkProps) {
  const theme = useTheme();
  const config = logoMarkVariantConfig[variant];
  const logoColor = hasContainer ? config.logoColorWithContainer : config.logoColor;
  // Only the symbol shrinks, and the box keeps the full size. At the default of 32, the symbol is
  // 17.92 px wide in a 32 px circle.
  const markSize = hasContainer ? size * 0.56 : size;

  // `sunbeam` is a marker and not a color token, so it must be sorted out before `theme.color` is
  // called. `layout` is spread last, so a caller's value replaces the box's own.
  return (
    <Box
      width={size}
      height={size}
      backgroundColor={hasContainer ? config.backgroundColorWithContainer : config.backgroundColor}
      borderRadius="qz-dimension-border-radius-round"
      alignItems="center"
      justifyContent="center"
      accessible
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityRole="image"
      {...layout}
    >
      <Svg width={markSize} height={markSize} viewBox="0 0 160 160" fill="none">
        {logoColor === 'sunbeam' ? (
          <SunbeamMark />
        ) : (
          <Path d={MARK} fill={theme.color(logoColor)} />
        )}
      </Svg>
    </Box>
  );
}
