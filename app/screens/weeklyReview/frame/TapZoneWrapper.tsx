import { type ReactNode, useEffect, useRef } from 'react';
import { type HostInstance, Platform } from 'react-native';
import { Box, Pressable, useIsScreenReaderEnabled } from '~/component-library';
import type { Moves } from '../StepProps';

type Side = 'left' | 'right';

// The side that was pressed last. Each step renders new buttons, so the keyboard focus must move to
// the new button on that side.
let pressedLast: Side | null = null;

function Zone({ side, label, onPress }: { side: Side; label: string; onPress: () => void }) {
  const zone = useRef<HostInstance>(null);
  useEffect(() => {
    if (pressedLast !== side) return;
    pressedLast = null;
    if (Platform.OS === 'web') zone.current?.focus();
  }, [side]);
  return (
    <Pressable
      actsAtOnce
      ref={zone}
      position="absolute"
      top={0}
      bottom={0}
      {...{ [side]: 0 }}
      width="33.33%"
      pressedStyle="none"
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => {
        pressedLast = side;
        onPress();
      }}
    />
  );
}

/**
 * Adds invisible buttons on the left and right side for going back and forward. If a screen reader
 * is on, `StepNavigation` shows visible buttons instead.
 */
export function TapZoneWrapper({ onPrevious, onNext, children }: Moves & { children: ReactNode }) {
  const hasZones = !useIsScreenReaderEnabled();
  return (
    <Box flexGrow={1}>
      {children}
      {hasZones && <Zone side="left" label="Previous insight" onPress={onPrevious} />}
      {hasZones && <Zone side="right" label="Next insight" onPress={onNext} />}
    </Box>
  );
}
