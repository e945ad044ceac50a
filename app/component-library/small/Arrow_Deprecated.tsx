/*
 * Draws an arrow as an SVG path in a theme color. The type, and for chevrons also the size,
 * selects a drawing with its own dimensions, which serve both as the size of the view and as the
 * view box. The paths are drawn pointing right, and a rotation of the whole view produces the
 * other directions.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';

interface Props extends Omit<ViewProps, 'style' | 'children'> {
  direction?: 'right' | 'left' | 'up' | 'down' | undefined;
  type?: 'regular' | 'chevron' | 'short' | 'block' | undefined;
  /** Only has an effect on chevrons. */
  size?: 'regular' | 'small' | 'extraSmall' | undefined;
  color?: ColorName | undefined;
  opacity?: number | undefined;
  style?: StyleProp<ViewStyle>;
}

/**
 * `right` has no rotation, so its view gets no `transform`. The negative angle for `up` turns
 * counterclockwise.
 */
const ROTATIONS = { right: undefined, left: '-180deg', up: '-90deg', down: '90deg' } as const;

interface Drawing {
  width: number;
  height: number;
  path: string;
  isFilled?: boolean;
}

/**
 * The points keep a distance from the edges of the view box, because the stroke is 1.5 wide and
 * has round ends that reach 0.75 beyond each point.
 */
const CHEVRONS: Record<NonNullable<Props['size']>, Drawing> = {
  regular: { width: 8, height: 13, path: 'M1.5 1.5 L6.5 6.5 L1.5 11.5' },
  small: { width: 11, height: 11, path: 'M3.5 1.5 L7.5 5.5 L3.5 9.5' },
  extraSmall: { width: 6, height: 9, path: 'M1.25 1.25 L4.5 4.5 L1.25 7.75' },
};

/**
 * `block` is a closed triangle that is filled and has no stroke. The other drawings are open
 * lines, which show only through their stroke.
 */
const ARROWS: Record<'regular' | 'short' | 'block', Drawing> = {
  regular: { width: 16, height: 16, path: 'M2 8 H14 M9 3 L14 8 L9 13' },
  short: { width: 10, height: 9, path: 'M1 4.5 H9 M5.75 1.25 L9 4.5 L5.75 7.75' },
  block: { width: 6, height: 6, path: 'M1 0 L5.5 3 L1 6 Z', isFilled: true },
};

export function Arrow_Deprecated({
  direction = 'right',
  type = 'regular',
  size = 'regular',
  color = 'qz-color-icon-default',
  opacity = 1,
  style,
  ...view
}: Props) {
  const ink = useTheme().color(color);
  const drawing = type === 'chevron' ? CHEVRONS[size] : ARROWS[type];
  const { width, height, path, isFilled = false } = drawing;
  // A transform does not affect layout. A regular chevron that points down still takes up 8 by 13
  // px, although it looks 13 wide and 8 high.
  const rotate = ROTATIONS[direction];
  return (
    <View
      {...adaptAccessibility(view)}
      style={[
        { width, height },
        rotate && { transform: [{ rotate }] },
        opacity !== 0 && { opacity },
        style,
      ]}
    >
      <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
        <Path
          d={path}
          fill={isFilled ? ink : 'none'}
          stroke={isFilled ? 'none' : ink}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
