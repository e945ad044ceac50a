/*
 * Draws the small dollar sign of the payday badge as one stroked path in a theme colour, hidden
 * from screen readers like its surroundings.
 */
import { Path, Svg } from 'react-native-svg';
import { useTheme } from '~/component-library';

export const DollarSign = () => (
  <Svg width={6} height={9} viewBox="0 0 6 9" aria-hidden>
    <Path
      d="M5 2.600C4.600 1.900 3.900 1.600 3 1.600C1.900 1.600 1.100 2.100 1.100 3C1.100 5 5 3.900 5 6C5 6.900 4.200 7.400 3 7.400C2 7.400 1.300 7 0.900 6.300M3 0.500V1.600M3 7.400V8.500"
      fill="none"
      stroke={useTheme().color('qz-color-icon-alwaysLight')}
      strokeLinecap="round"
    />
  </Svg>
);
