import { useState } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { sliderStateConfig } from './sliderStateConfig';
import { SteppedTrack } from './SteppedTrack';

export interface SliderProps extends Omit<BoxProps, 'children'> {
  minimumValue?: number | undefined;
  maximumValue: number;
  step?: number | undefined;
  /**
   * The value at which the thumb starts. After that, only the user moves the thumb, so changes to
   * this property have no effect.
   */
  value?: number | undefined;
  isDisabled?: boolean | undefined;
  onValueChange?: ((value: number) => void) | undefined;
  /** Screen readers announce this text after the value. */
  accessibilityUnits?: string | undefined;
  /** The texts for the steps, which screen readers announce instead of the value. */
  accessibilityIncrements?: readonly string[] | undefined;
}

/** Lets the user choose a value from a range with steps. */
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
