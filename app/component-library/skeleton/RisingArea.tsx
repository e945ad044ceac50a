import { Path, Svg } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';

/** A graph that climbs from the bottom left to the top right. */
export const RisingArea = ({ width, height }: { width: number; height: number }) => (
  <Svg width={width} height={height}>
    <Path
      d={`M0 ${height}H${width}V0Z`}
      fill={useTheme().color('qz-component-skeletonLoader-default')}
    />
  </Svg>
);
