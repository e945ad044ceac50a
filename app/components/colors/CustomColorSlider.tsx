/*
 * Shows a preview circle beside a hue slider that lies on a rainbow gradient. The component keeps
 * no state: the parent supplies the hue and receives new hues and sliding changes through
 * callbacks. The gradient is a separate layer behind the track, which is why the track's own tints
 * are transparent.
 */
import { Box, BoxGradient, type ColorName, CVColor, Icon, Row, Text } from '~/component-library';
import { SteppedTrack } from '~/component-library/slider/SteppedTrack';

interface Props {
  currentHslHue: number;
  /** If undefined, the color preview next to the slider has no checkmark. */
  checkmarkColor: ColorName | undefined;
  caption: string;
  setIsSliding: (isSliding: boolean) => void;
  handleValueChange: (hue: number) => void;
}

/**
 * Eleven stops in steps of 36 degrees cover the full circle: step 5 is 180, and step 10 is 360,
 * which is the same red as step 0.
 */
const [RED, ORANGE, ...OTHERS] = Array.from({ length: 11 }, (_, step) =>
  CVColor.createFromHue(step * 36),
);
/**
 * Naming the first two stops gives the tuple a type with at least two colors, which a plain array
 * cannot promise. The assertions hold because the length above is fixed at 11.
 */
const GRADIENT = [RED!, ORANGE!, ...OTHERS] as const;
/**
 * The gradient runs from left to right, so with evenly spaced stops hue 90 lies at a quarter of
 * the width.
 */
const ACROSS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };
/**
 * These limits must match the first and last gradient stops, or the thumb would sit over a color
 * other than the one it selects.
 */
const HUES = { minimum: 0, maximum: 360, step: 1 };
const SEE_THROUGH = {
  minimumTrackTintColor: 'transparent',
  maximumTrackTintColor: 'transparent',
  thumbTintColor: 'qz-color-fill-alwaysLight',
} as const;

export function CustomColorSlider({
  currentHslHue,
  checkmarkColor,
  caption,
  setIsSliding,
  handleValueChange,
}: Props) {
  return (
    <Box
      mt={4}
      p={2}
      gap={1}
      borderRadius="qz-dimension-border-radius-medium"
      backgroundColor="qz-color-fill-accent"
    >
      <Text.CaptionRegular color="qz-color-text-subtle">{caption}</Text.CaptionRegular>
      <Row alignItems="center" gap={2}>
        <Box
          width={40}
          height={40}
          b={1}
          borderColor="qz-color-border-default"
          borderRadius="qz-dimension-border-radius-round"
          alignItems="center"
          justifyContent="center"
          style={{ backgroundColor: CVColor.createFromHue(currentHslHue) }}
        >
          {checkmarkColor && <Icon name="check" color={checkmarkColor} />}
        </Box>
        <Box flex={1} justifyContent="center">
          <BoxGradient
            colors={GRADIENT}
            {...ACROSS}
            position="absolute"
            left={0}
            right={0}
            height={12}
            borderRadius={8}
          />
          <SteppedTrack
            range={HUES}
            startingValue={currentHslHue}
            colors={SEE_THROUGH}
            isDisabled={false}
            onValueChange={handleValueChange}
            onSlidingChange={setIsSliding}
            accessibilityUnits="color value"
            accessibilityIncrements={undefined}
            accessibilityLabel="Custom color slider"
            accessibilityHint="Slide to change the custom color"
            testID={undefined}
          />
        </Box>
      </Row>
    </Box>
  );
}
