import Svg, { Path } from 'react-native-svg';
import { WHITE } from '~/components/pictures/ink';

const HILLS = 'M0 80V58Q70 30 150 56T375 44V80Z';
// The trees leave the top of the picture free, because wide screens cut it off.
const TREES =
  'M216 80V57a15 18 0 1 1 4 0V80ZM268 80V56a18 19 0 1 1 4 0V80ZM322 80V59a12 15 0 1 1 4 0V80Z';

/** A park in translucent white, because the background color depends on the goal. */
export const GoalIntroSkyline = () => (
  <Svg
    width="100%"
    height={80}
    viewBox="0 0 375 80"
    preserveAspectRatio="xMidYMax slice"
    aria-hidden
  >
    <Path d={HILLS} fill={WHITE} opacity={0.12} />
    <Path d={TREES} fill={WHITE} opacity={0.2} />
  </Svg>
);
