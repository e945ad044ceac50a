/*
 * Draws a medal as vector shapes and lays the level's pictogram over it.
 */
import { Circle, Path, Svg } from 'react-native-svg';
import { Box, Pictogram, type PictogramName, useTheme } from '~/component-library';

/**
 * Equal to the `viewBox`, so one drawing unit is one pixel and the pictogram can use the same
 * coordinates.
 */
export const BADGE_W = 120;
export const BADGE_H = 150;

/**
 * A level without an entry gets the `map` picture.
 */
const CAROUSEL_SOURCE: Partial<Record<string, PictogramName>> = {
  getting_started: 'map',
  cut_waste: 'billLower',
  savings: 'savePiggyBank',
  spend_management: 'budgeting',
  complete_journey: 'task',
  finished: 'celebrate',
};

/**
 * A medal with the picture of a level. Its colors, including `gray800`, are the same in light and
 * dark mode.
 */
export function LevelBadge({ level }: { level: string }) {
  const line = {
    stroke: useTheme().color('gray800'),
    strokeWidth: 2,
    strokeLinejoin: 'round',
  } as const;
  // Later shapes cover earlier ones, so the discs hide the ribbons' upper ends. The 68 px picture
  // at left 26 and top 28 has its center at 60, 62, like both discs.
  return (
    <Box width={BADGE_W} height={BADGE_H}>
      <Svg width={BADGE_W} height={BADGE_H} viewBox="0 0 120 150">
        <Path d="M34 96L22 140L40 134L50 147L62 104Z" fill="#FEE7E7" {...line} />
        <Path d="M86 96L98 140L80 134L70 147L58 104Z" fill="#FEE7E7" {...line} />
        <Circle cx={60} cy={62} r={54} fill="#E7E2F2" {...line} />
        <Circle cx={60} cy={62} r={46} fill="white" {...line} />
      </Svg>
      <Box position="absolute" top={28} left={26}>
        <Pictogram name={CAROUSEL_SOURCE[level] ?? 'map'} size={68} />
      </Box>
    </Box>
  );
}
