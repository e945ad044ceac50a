import { Circle, Svg } from 'react-native-svg';
import { useTheme } from '~/component-library';

/** The three-dot menu icon of a row, small enough to appear within a sentence. */
export function SmallMenuIcon() {
  const fill = useTheme().color('qz-color-fill-alwaysDark');
  return (
    <Svg width={4} height={12} viewBox="0 0 4 12" role="img" aria-label="the three dots">
      {[1, 5, 9].map((y) => (
        <Circle key={y} cx={2} cy={y} r={1.5} fill={fill} />
      ))}
    </Svg>
  );
}
