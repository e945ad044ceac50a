import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Box, BoxAnimated, type ColorName } from '~/component-library';

interface Props {
  opacity: SharedValue<number>;
  /** The background color of the header above. */
  background: ColorName;
}

/** A strip under the header whose shadow falls only on the list below. */
export function HeaderShadow({ opacity, background }: Props) {
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Box height={8} zIndex={1} pointerEvents="none">
      <Box position="absolute" top={0} left={0} right={0} height={24} overflow="hidden">
        <BoxAnimated height={8} backgroundColor={background} shadow="shadow06" style={style} />
      </Box>
    </Box>
  );
}
