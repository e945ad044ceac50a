import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { BoxAnimated, useTheme } from '~/component-library';
import type { RingGeometry } from '~/components/debtPaydown/ring/useRingGeometry';

interface Props extends Pick<RingGeometry, 'radius' | 'midPoint' | 'topOffset'> {
  strokeProgress: SharedValue<number>;
  percentage: number;
}

const ARROW_GROUP_WIDTH = 10;
const ARROW_GROUP_HEIGHT = 22;
const ARROW_HEIGHT = 7;
/** The distance in px from the middle of the group of arrows to the middle of its first arrow. */
const LEAD = (ARROW_GROUP_HEIGHT - ARROW_HEIGHT) / 2;

const RingArrow = ({ opacity = 1 }: { opacity?: number }) => (
  <Svg width={ARROW_GROUP_WIDTH} height={ARROW_HEIGHT} viewBox="0 0 10 7" fill="none">
    <Path
      d="M0.624838 1.39149L5.2334 5.23352L9.07543 0.62496"
      stroke={useTheme().color('qz-color-icon-inverse')}
      strokeWidth={1.25}
      strokeLinecap="round"
      opacity={opacity}
    />
  </Svg>
);

/**
 * Arrows at the end of a progress ring's arc. They point backward, to show that new spending undoes
 * progress.
 */
export function AnimatedRingArrows({
  strokeProgress,
  percentage,
  radius,
  midPoint,
  topOffset,
}: Props) {
  const style = useAnimatedStyle(() => {
    const degrees = -90 + percentage * strokeProgress.get() * 3.6;
    const end = (degrees * Math.PI) / 180;
    const x = midPoint + radius * Math.cos(end) + LEAD * Math.sin(end);
    const y = midPoint + topOffset + radius * Math.sin(end) - LEAD * Math.cos(end);
    return {
      transform: [
        { translateX: x - ARROW_GROUP_WIDTH / 2 },
        { translateY: y - ARROW_GROUP_HEIGHT / 2 },
        { rotate: `${degrees - 180}deg` },
      ],
    };
  });
  return (
    <BoxAnimated
      position="absolute"
      top={0}
      left={0}
      width={ARROW_GROUP_WIDTH}
      height={ARROW_GROUP_HEIGHT}
      justifyContent="space-between"
      style={style}
    >
      <RingArrow />
      <RingArrow opacity={0.75} />
      <RingArrow opacity={0.5} />
    </BoxAnimated>
  );
}
