import Svg, { Path } from 'react-native-svg';

/** The jagged top of a bar that is too long for its chart. */
export const BarOutlierCap = ({ width, color }: { width: number; color: string }) => (
  <Svg width={width} height={8} viewBox="0 0 36 8" preserveAspectRatio="none" aria-hidden>
    <Path d="M0 8V5l4.500-5L9 5l4.500-5L18 5l4.500-5L27 5l4.500-5L36 5v3z" fill={color} />
  </Svg>
);
