import { StyleSheet, View, type ViewStyle } from 'react-native';
import { RingSegment } from './RingSegment';

// Uses a CSS animation, because a JavaScript animation would stop while the page is busy loading.
const styles = StyleSheet.create({
  turning: {
    animationKeyframes: [
      { '0%': { transform: 'rotate(0deg)' }, '100%': { transform: 'rotate(360deg)' } },
    ],
    animationDuration: '1s',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

/** Three quarters of a ring, which turn until the component unmounts. */
export const TurningRing = ({ size, color }: { size: number; color: string }) => (
  <View style={[{ width: size, height: size }, styles.turning]}>
    <RingSegment size={size} color={color} from={0} to={270} />
  </View>
);
