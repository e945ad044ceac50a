import { useState } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { sliderStateConfig } from './sliderStateConfig';
import { SteppedTrack } from './SteppedTrack';

export interface SliderProps extends Omit<BoxProps, 'children'> {
  minimumValue?: number | undefined;
  maximumValue: number;
  step?: number | undefined;
  /** Where the thumb starts. From then on only the user moves it. */
  value?: number | undefined;
  isDisabled?: boolean | undefined;
  onValueChange?: ((value: number) => void) | undefined;
  /** Spoken after the value. */
  accessibilityUnits?: string | undefined;
  /** One text for each step, spoken in place of the value. */
  accessibilityIncrements?: readonly string[] | undefined;
}

/** Picks a value on a stepped range. */
export function Slider({
  minimumValue = 0,
  maximumValue,
  step = 1,
  value = 0,
  isDisabled = false,
  onValueChange,
  accessibilityUnits,
  accessibilityIncrements,
  accessibilityLabel,
  accessibilityHint,
  testID,
  ...box
}: SliderProps) {
  const [startingValue] = useState(value);
  return (
    <Box flex={1} justifyContent="center" {...box}>
      <SteppedTrack
        range={{ minimum: minimumValue, maximum: maximumValue, step }}
        startingValue={startingValue}
        colors={sliderStateConfig[isDisabled ? 'disabled' : 'active']}
        isDisabled={isDisabled}
        onValueChange={onValueChange}
        accessibilityUnits={accessibilityUnits}
        accessibilityIncrements={accessibilityIncrements}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        testID={testID}
      />
    </Box>
  );
}
