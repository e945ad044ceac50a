/*
 * Shows a ring in the color of the variant and the side length of the size, inside a box that
 * carries all the accessibility properties. The setting for reduced motion decides between
 * `TurningRing` and a still `RingSegment`.
 */
import type { AccessibilityRole } from 'react-native';
import { useReducedMotion } from '../media/useReducedMotion';
import { Box } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';
import { RingSegment } from './RingSegment';
import {
  type SpinnerSize,
  spinnerSize,
  spinnerThemeConfig,
  type SpinnerVariant,
} from './spinnerThemeConfig';
import { TurningRing } from './TurningRing';

export interface SpinnerProps {
  variant?: SpinnerVariant | undefined;
  size?: SpinnerSize | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  /** "none" hides the spinner from screen readers. */
  accessibilityRole?: AccessibilityRole | undefined;
}

/**
 * Defined outside the component so that each render passes the same object.
 */
const BUSY = { busy: true };

/**
 * A ring that turns while something loads. It does not turn if the device is set to reduced motion.
 */
export function Spinner({
  variant = 'primary',
  size = 'medium',
  accessibilityLabel = 'Loading',
  accessibilityHint,
  accessibilityRole = 'progressbar',
}: SpinnerProps) {
  // The still ring runs from 181 to 433 degrees. That is 252 degrees, so it is drawn as a large
  // arc, and it ends 73 degrees past the top.
  const isReducedMotion = useReducedMotion();
  const color = useTheme().color(spinnerThemeConfig[variant]);
  const side = spinnerSize[size];
  // With the role "none", the label and hint are dropped too, including the default label
  // "Loading".
  const isExposed = accessibilityRole !== 'none';
  return (
    <Box
      width={side}
      height={side}
      position="relative"
      accessible={isExposed}
      accessibilityLabel={isExposed ? accessibilityLabel : undefined}
      accessibilityHint={isExposed ? accessibilityHint : undefined}
      accessibilityRole={accessibilityRole}
      accessibilityLiveRegion="polite"
      accessibilityState={BUSY}
    >
      <Box position="absolute" top={0} left={0} width={side} height={side}>
        {isReducedMotion ? (
          <RingSegment size={side} color={color} from={181} to={433} />
        ) : (
          <TurningRing size={side} color={color} />
        )}
      </Box>
    </Box>
  );
}
