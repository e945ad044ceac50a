import type { ComponentProps } from 'react';
import { Row } from '~/component-library/primitives/Row';
import { useTheme } from '~/component-library/theme/useTheme';
import { capitalize } from '~/utilities/text/capitalize';
import { COMPANIES } from './COMPANIES';

export interface VelmorFOCLogoProps extends Omit<
  ComponentProps<typeof Row>,
  'children' | 'height'
> {
  variant?: keyof typeof COMPANIES;
  /** The logo stands on a dark background. */
  onDark?: boolean;
  isStacked?: boolean;
  /** The height of the drawing in px. */
  height?: number;
}

const labelFor = (variant: string) =>
  variant === 'velmor' ? 'Velmor' : `Velmor ${capitalize(variant)}`;

/** The logo of one company of the family. */
export function VelmorFOCLogo({
  variant = 'velmor',
  onDark = false,
  isStacked = false,
  height,
  accessibilityLabel = labelFor(variant),
  accessibilityHint,
  ...layout
}: VelmorFOCLogoProps) {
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
