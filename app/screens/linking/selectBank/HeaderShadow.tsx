import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Box, BoxAnimated, type ColorName } from '~/component-library';

interface Props {
  opacity: SharedValue<number>;
  /** That of the header above. */
  background: ColorName;
}

/** A band under the header that casts its shadow over the list, and over nothing else. */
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
