import { Path, Svg } from 'react-native-svg';
import { useTheme, type ColorName } from '~/component-library';

/** The top of a bar, with a slanted gap that shows that the bar is too long for its chart. */
export const OutlierCap = ({ color }: { color: ColorName }) => (
  <Svg width={8} height={8} viewBox="0 0 8 8" aria-hidden>
    <Path d="M0 5V4A4 4 0 0 1 7.5 2ZM0 8L8 4.8V8Z" fill={useTheme().color(color)} />
  </Svg>
);
