import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Box, BoxAnimated, type ColorName } from '~/component-library';

interface Props {
  opacity: SharedValue<number>;
  /** The background color of the header that casts the shadow. */
  background: ColorName;
}

/** The shadow that the header casts on the list once the user has scrolled down. */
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
