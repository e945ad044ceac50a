import { type ReactNode, useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Box, useInertRef } from '~/component-library';

interface Props {
  /** How many pages it stands from the front. */
  offset: SharedValue<number>;
  startsInFront: boolean;
  children: (isInFront: boolean) => ReactNode;
}

/** Only the page in front takes presses, keys and the screen reader. */
export function CarouselPage({ offset, startsInFront, children }: Props) {
  const [isInFront, setIsInFront] = useState(startsInFront);
  useAnimatedReaction(
    () => Math.abs(offset.get()) < 0.5,
    (is, was) => {
      if (is !== was) scheduleOnRN(setIsInFront, is);
    },
  );
  return (
    <Box ref={useInertRef(!isInFront)} flex={1} pointerEvents={isInFront ? 'auto' : 'none'}>
      {children(isInFront)}
    </Box>
  );
}
