import type { BoxProps } from '../primitives/Box';
import { BoxGradient } from '../primitives/BoxGradient';
import { useTheme } from '../theme/useTheme';
import { diagonal } from './diagonal';

/** A gradient that highlights the next step for the user, as the background or border of a card. */
export function GradientFillAlwaysSunbeam({ flex = 1, ...box }: BoxProps) {
  const { color } = useTheme();
  return (
    <BoxGradient
      colors={[
        color('qz-utility-gradient-alwaysSunbeam-start'),
        color('qz-utility-gradient-alwaysSunbeam-end'),
      ]}
      {...diagonal}
      flex={flex}
      {...box}
    />
  );
}
