import type { BoxProps } from '../primitives/Box';
import { BoxGradient } from '../primitives/BoxGradient';
import { useTheme } from '../theme/useTheme';
import { diagonal } from './diagonal';

/** A gradient that emphasizes a card, as its background or border. */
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
