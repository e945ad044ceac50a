/*
 * Draws a decorative picture of 80 by 80 from vector shapes and hides it from VoiceOver. Later
 * shapes cover earlier ones, so their order matters.
 */
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { useTheme } from '~/component-library';

/**
 * Fills the spine of the book and the label on its cover.
 */
const PANEL = '#E7E2F2';
const BADGE = '#FEE7E7';

/**
 * A bank book with a plus sign. Its colors, including `gray800`, are the same in light and dark
 * mode.
 */
export function LinkAccountPicture() {
  const ink = useTheme().color('gray800');
  // Spread into each outlined shape, so that all share one stroke. `as const` keeps `round` a
  // literal type, which `strokeLinecap` needs.
  const line = { stroke: ink, strokeWidth: 2, strokeLinecap: 'round' } as const;
  return (
    <Svg width={80} height={80} viewBox="0 0 80 80" fill="none" accessibilityElementsHidden>
      <Rect x={12} y={10} width={46} height={58} rx={5} fill="white" />
      <Path d="M17 10H22V68H17A5 5 0 0 1 12 63V15A5 5 0 0 1 17 10Z" fill={PANEL} />
      <Rect x={12} y={10} width={46} height={58} rx={5} {...line} />
      <Rect x={29} y={18} width={22} height={13} rx={2.5} fill={PANEL} {...line} />
      <Path d="M22 10V68M29 40H51M29 47H44M29 54H40" {...line} />
      <Circle cx={54} cy={57} r={15} fill={ink} fillOpacity={0.1} />
      <Circle cx={57} cy={58} r={14} fill={BADGE} {...line} />
      <Path d="M57 52V64M51 58H63" {...line} />
    </Svg>
  );
}
