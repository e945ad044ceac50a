import { Path } from 'react-native-svg';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { drawStrips } from './drawStrips';
import type { Particle } from './Particle';

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface Props {
  pool: SharedValue<Particle[]>;
  fill: string;
  /** Which of how many colours it draws. */
  color: number;
  colorCount: number;
  /** Of a strip, in px. */
  width: number;
  height: number;
}

/** All strips of one colour, as a single shape. */
export function ParticleLayer({ pool, fill, ...strips }: Props) {
  const animatedProps = useAnimatedProps(() => ({ d: drawStrips(pool.get(), strips) }));
  return <AnimatedPath animatedProps={animatedProps} fill={fill} />;
}
