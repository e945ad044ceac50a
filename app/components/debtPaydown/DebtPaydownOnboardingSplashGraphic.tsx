/*
 * Draws the splash graphic of the debt paydown onboarding and picks its colours by the theme. Both
 * variants share one scene and differ only in ground, track and arc.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { Box, useTheme } from '~/component-library';

const INK = '#111111';
const LAVENDER = '#E7E2F2';

/** Two credit cards in front of an almost complete ring. */
function PaydownScene({ ground, track, arc }: Record<'ground' | 'track' | 'arc', string>) {
  // Later shapes cover earlier ones, so the white card must follow the lavender one, and the check
  // mark must come last. The arc starts at the top of the ring, at y = 108 − 68 = 40, and runs
  // clockwise for 300 of 360 degrees.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 374 228" aria-hidden>
      <Rect width={374} height={228} rx={24} fill={ground} />
      <G fill="none" strokeWidth={16} strokeLinecap="round">
        <Circle cx={238} cy={108} r={68} stroke={track} />
        <Path d="M238 40a68 68 0 1 1-58.9 34" stroke={arc} />
      </G>
      <G stroke={INK} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <Rect x={58} y={84} width={124} height={80} rx={8} fill={LAVENDER} />
        <Rect x={78} y={104} width={124} height={80} rx={8} fill="#FFFFFF" />
        <Rect x={78} y={119} width={124} height={16} fill={LAVENDER} />
        <Path d="M92 153h52M92 166h32" />
        <Circle cx={197} cy={175} r={22} fill={INK} fillOpacity={0.1} stroke="none" />
        <Circle cx={201} cy={178} r={22} fill="#FEE7E7" />
        <Path d="m192 178 6 7 12-14" fill="none" />
      </G>
    </Svg>
  );
}

export const DebtPaydownOnboardingSplashGraphicLight = () => (
  <PaydownScene ground="#F6F5EE" track="#E1E0D6" arc="#023719" />
);

export const DebtPaydownOnboardingSplashGraphicDark = () => (
  <PaydownScene ground="#26332D" track="#3C4A43" arc="#F4F3EA" />
);

/**
 * Matches the `viewBox`, so the height follows the width and the scene fills the box without empty
 * bands.
 */
const SHAPE = { aspectRatio: 374 / 228 };

export function DebtPaydownOnboardingSplashGraphic() {
  const isDark = useTheme().colorScheme === 'dark';
  return (
    <Box width="100%" style={SHAPE}>
      {isDark ? (
        <DebtPaydownOnboardingSplashGraphicDark />
      ) : (
        <DebtPaydownOnboardingSplashGraphicLight />
      )}
    </Box>
  );
}
