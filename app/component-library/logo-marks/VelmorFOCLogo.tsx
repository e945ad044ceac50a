/*
 * Renders the logo of the chosen company in a row that is exposed as one labeled image. The
 * drawing comes from the function that `COMPANIES` holds for the variant.
 */
import type { ComponentProps } from 'react';
import { Row } from '~/component-library/primitives/Row';
import { useTheme } from '~/component-library/theme/useTheme';
import { capitalize } from '~/utilities/text/capitalize';
import { COMPANIES } from './COMPANIES';

/**
 * `height` is taken out of the row's props because it goes to the drawing function and not to the
 * row.
 */
export interface VelmorFOCLogoProps extends Omit<
  ComponentProps<typeof Row>,
  'children' | 'height'
> {
  variant?: keyof typeof COMPANIES;
  /** Uses light colors, for a dark background. */
  onDark?: boolean;
  isStacked?: boolean;
  /** The logo's height in px. */
  height?: number;
}

const labelFor = (variant: string) =>
  variant === 'velmor' ? 'Velmor' : `Velmor ${capitalize(variant)}`;

/** The logo of one company in the Velmor group. */
export function VelmorFOCLogo({
  variant = 'velmor',
  onDark = false,
  isStacked = false,
  height,
  accessibilityLabel = labelFor(variant),
  accessibilityHint,
  ...layout
}: VelmorFOCLogoProps) {
  // Passed on as an argument, since the entry in `COMPANIES` is called as a plain function, not
  // rendered as an element.
  const theme = useTheme();
  return (
    <Row
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityRole="image"
      accessible
      {...layout}
    >
      {COMPANIES[variant]({ onDark, isStacked, height, theme })}
    </Row>
  );
}
