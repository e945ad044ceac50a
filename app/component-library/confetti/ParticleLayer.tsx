import { Path } from 'react-native-svg';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { drawStrips } from './drawStrips';
import type { Particle } from './Particle';

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface Props {
  pool: SharedValue<Particle[]>;
  fill: string;
  /** The index of this layer's color among the `colorCount` colors. */
  color: number;
  colorCount: number;
  /** The size of a strip of confetti, in px. */
  width: number;
  height: number;
}

/** Draws all strips of one color as a single shape. */
export function ParticleLayer({ pool, fill, ...strips }: Props) {
  const animatedProps = useAnimatedProps(() => ({ d: drawStrips(pool.get(), strips) }));
  return <AnimatedPath animatedProps={animatedProps} fill={fill} />;
}
