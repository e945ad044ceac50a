/*
 * Draws the contents of a small phone as two SVG layers: a tall dashboard that can be scrolled,
 * and a fixed layer with the clock and tab bar of the first screen. Text is suggested by thick
 * strokes with round ends, and the colors come from the theme. Both layers use the inner size of
 * the phone frame as their coordinate system, so one unit is one px before the frame is scaled.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useTheme } from '~/component-library';
import { PHONE_FRAME_INNER_HEIGHT, PHONE_FRAME_INNER_WIDTH } from './journeyGeometry';

/**
 * The last card ends at 466 + 110 = 576, and the rest is plain background. The largest scroll
 * offset is 300 and the frame shows 371, so at least 671 must be painted to avoid a gap at the
 * bottom.
 */
const HEIGHT = 700;

/**
 * A simplified dashboard. If you move a card, also change the `offset` in
 * `useDashboardBreakdownProgress` that scrolls to the card.
 */
export function DashboardMockup() {
  // The literal width of 163 below equals `PHONE_FRAME_INNER_WIDTH` (179 - 2 * 8) and has to
  // change with it.
  const { color } = useTheme();
  const ink = color('qz-color-text-default');
  const faint = color('qz-color-border-default');
  const brand = color('qz-color-fill-brand');
  // With x 8 and width 147, a card leaves the same margin of 8 on both sides of the 163 wide
  // drawing.
  const card = (y: number, height: number) => (
    <Rect x={8} y={y} width={147} height={height} rx={10} fill={color('qz-color-fill-default')} />
  );
  // The first `marked` circles get the brand color. The gray strokes get shorter by 8 per row
  // (ending at 100, 92, 84, 76), so they look like names of different lengths. The y values serve
  // as keys and must differ within one call.
  const rows = (ys: number[], marked: number) =>
    ys.map((y, index) => (
      <G key={y}>
        <Circle
          cx={26}
          cy={y}
          r={7}
          fill={index < marked ? brand : color('qz-color-fill-accent')}
        />
        <Path d={`M42 ${y}H${100 - index * 8}`} stroke={faint} strokeWidth={4} />
        <Path d={`M124 ${y}H143`} stroke={ink} strokeWidth={4} />
      </G>
    ));
  return (
    <Svg width={PHONE_FRAME_INNER_WIDTH} height={HEIGHT} aria-hidden>
      <G strokeLinecap="round" strokeLinejoin="round">
        <Rect width={163} height={HEIGHT} fill={color('qz-color-surface-subtle')} />
        <Rect width={163} height={84} fill={color('qz-utility-gradient-alwaysSunbeam-start')} />
        {card(28, 116)}
        <Path d="M20 44H62" stroke={faint} strokeWidth={4} />
        <Path d="M21 58H78" stroke={ink} strokeWidth={7} />
        <Path
          d="M20 128L44 118L62 120L88 98L110 94L142 74"
          fill="none"
          stroke={brand}
          strokeWidth={2}
        />
        {card(162, 128)}
        <Path d="M20 178H70" stroke={ink} strokeWidth={4} />
        {rows([200, 224, 248, 272], 0)}
        {card(312, 140)}
        <Circle cx={34} cy={338} r={14} fill={brand} />
        <Path d="M58 333H124" stroke={ink} strokeWidth={5} />
        <Path d="M58 345H104M26 376V428" stroke={faint} strokeWidth={3} />
        {rows([376, 402, 428], 1)}
        {card(466, 110)}
        {rows([492, 520, 548], 0)}
      </G>
    </Svg>
  );
}

const TAB_BAR = 30;

/**
 * The clock and the tab bar of the drawn phone. They cover parts of the dashboard until the user
 * first presses "Continue".
 */
export function FirstScreenMockup() {
  const { color } = useTheme();
  // The bar starts at 371 - 30 = 341, which puts the centers of the tab circles at 356.
  const top = PHONE_FRAME_INNER_HEIGHT - TAB_BAR;
  // Nothing is painted between the clock and the bar, so the dashboard below shows through.
  return (
    <Svg width={PHONE_FRAME_INNER_WIDTH} height={PHONE_FRAME_INNER_HEIGHT} aria-hidden>
      <Path
        d="M16 13H32M128 13H132M139 13H147"
        stroke={color('qz-color-text-alwaysLight')}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Rect y={top} width={163} height={TAB_BAR} fill={color('qz-color-fill-default')} />
      {[22, 52, 82, 112, 142].map((x, tab) => (
        <Circle
          key={x}
          cx={x}
          cy={top + TAB_BAR / 2}
          r={5}
          fill={color(tab === 0 ? 'qz-color-fill-bold' : 'qz-color-border-default')}
        />
      ))}
    </Svg>
  );
}
