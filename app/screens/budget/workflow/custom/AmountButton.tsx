/*
 * Renders a round plus or minus button that steps once on a tap and keeps stepping while it is
 * held. A long press starts an interval, and lifting the finger or unmounting the button stops it.
 */
import { useEffect, useRef } from 'react';
import { Box, Icon, Pressable } from '~/component-library';
import { useTouchIsolation } from '../../drag/useTouchIsolation';

const REPEAT_MS = 50;

const LOOKS = {
  increment: { icon: 'add', label: 'Increase amount' },
  decrement: { icon: 'remove', label: 'Decrease amount' },
} as const;

interface Props {
  type: keyof typeof LOOKS;
  /** Called on a tap, and repeatedly while the button is held. */
  onStep: () => void;
}

export function AmountButton({ type, onStep }: Props) {
  const keepFinger = useTouchIsolation();
  const timer = useRef<ReturnType<typeof setInterval> | undefined>(undefined);
  // Without this, a button that is removed while held would go on stepping, since no press-out
  // would follow.
  useEffect(() => () => clearInterval(timer.current), []);

  return (
    <Box ref={keepFinger}>
      <Pressable
        p={2}
        accessibilityLabel={LOOKS[type].label}
        onPress={onStep}
        onLongPress={() => {
          // Drops any earlier interval first, because the ref can hold only one id and an
          // overwritten one could no longer be stopped.
          clearInterval(timer.current);
          // The interval keeps the `onStep` of the render in which the hold began, so `onStep`
          // must not rely on values captured from that render. At 50 ms, a step of $1 adds up to
          // about $20 a second.
          timer.current = setInterval(onStep, REPEAT_MS);
        }}
        onPressOut={() => clearInterval(timer.current)}
      >
        <Box
          width={20}
          height={20}
          b={1}
          borderColor="qz-color-border-bold"
          borderRadius="qz-dimension-border-radius-round"
          alignItems="center"
          justifyContent="center"
        >
          <Icon name={LOOKS[type].icon} size={12} />
        </Box>
      </Pressable>
    </Box>
  );
}
