/*
 * Draws a challenge badge centered on a hexagonal backing, as an absolutely positioned layer that
 * lets touches through to whatever lies below.
 */
import Svg, { Path } from 'react-native-svg';
import { Box, type BoxProps, useTheme } from '~/component-library';
import { AnimatedChallengeBadge } from '~/components/challenges/ChallengeBadge';
import type { ChallengeType } from '~/models/challenges/Challenge';

function OverhangSVG() {
  // The fill comes from the theme, so the backing follows its colors.
  const fill = useTheme().color('qz-color-fill-default');
  return (
    <Svg width={125} height={140} aria-hidden>
      <Path
        fill={fill}
        d="M54.5 2.3Q62.5 -2.3 70.5 2.3L117 29.2Q125 33.8 125 43V97Q125 106.2 117 110.8L70.5 137.7Q62.5 142.3 54.5 137.7L8 110.8Q0 106.2 0 97V43Q0 33.8 8 29.2Z"
      />
    </Svg>
  );
}

/**
 * Box props are spread after the defaults, so a caller can set an offset such as top or replace a
 * default.
 */
export const OverhangBadge = ({ riveSource, ...box }: BoxProps & { riveSource: ChallengeType }) => (
  <Box
    position="absolute"
    width="100%"
    alignItems="center"
    justifyContent="center"
    pointerEvents="none"
    {...box}
  >
    <OverhangSVG />
    <Box position="absolute" zIndex={10}>
      <AnimatedChallengeBadge riveSource={riveSource} size={112} />
    </Box>
  </Box>
);
