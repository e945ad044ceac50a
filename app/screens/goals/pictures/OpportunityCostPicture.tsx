import Svg, { Path, Rect } from 'react-native-svg';
import { useTheme } from '~/component-library';
import { WHITE } from '~/components/pictures/ink';

const CURVE = 'M0 184Q130 178 200 132T320 40';

/**
 * A rising savings curve on a dark background. The upper left is empty, because the estimated
 * savings are shown there.
 */
export function OpportunityCostPicture() {
  const { color } = useTheme();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 320 200" preserveAspectRatio="none" aria-hidden>
      <Rect width={320} height={200} fill={color('qz-color-surface-sunbeam-start')} />
      <Path d={`${CURVE}V200H0Z`} fill={WHITE} opacity={0.12} />
      <Path d={CURVE} fill="none" stroke={WHITE} strokeWidth={2} />
      <Path d="M0 184H320" stroke={WHITE} strokeWidth={2} strokeDasharray="4 6" opacity={0.6} />
    </Svg>
  );
}
