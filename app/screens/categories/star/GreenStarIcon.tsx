/*
 * Draws a star on a circle in the theme's success colours. It is hidden from screen readers,
 * because the header button around it already has a label that tells its state.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { useTheme } from '~/component-library';

export function GreenStarIcon() {
  const { color } = useTheme();
  return (
    <Svg width={29} height={28} viewBox="0 0 29 28" aria-hidden>
      <Circle cx={14.16} cy={14} r={14} fill={color('qz-color-fill-semantic-success-subtle')} />
      <Path
        d="M14.160 5l2.900 5.900 6.500.950-4.700 4.600 1.100 6.500-5.800-3.050-5.800 3.050 1.100-6.500-4.700-4.600 6.500-.950z"
        fill={color('qz-color-fill-semantic-success')}
        stroke={color('qz-color-icon-semantic-success')}
        strokeWidth={1.25}
        strokeLinejoin="round"
        strokeLinecap="round"
      />
    </Svg>
  );
}
