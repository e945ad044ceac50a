/*
 * Clips its children to a circle and optionally adds a border. `box` is spread last, so a caller
 * can replace the size, the border or the background. Without a `size`, no width or height is set,
 * as there is no default here.
 */
import { getImageAccessibility } from '../image/getImageAccessibility';
import { Box, type BoxProps } from '../primitives/Box';

export interface LogoDiscProps extends Omit<BoxProps, 'children' | 'color'> {
  /** The diameter in px. */
  size?: number | undefined;
  hasBorder?: boolean | undefined;
}

/** The round frame around the logos of banks and other companies. */
export const LogoDisc = ({
  size,
  hasBorder,
  accessibilityLabel,
  children,
  ...box
}: LogoDiscProps & Pick<BoxProps, 'children'>) => (
  <Box
    width={size}
    height={size}
    borderRadius="qz-dimension-border-radius-round"
    overflow="hidden"
    alignItems="center"
    justifyContent="center"
    {...getImageAccessibility(accessibilityLabel)}
    {...(hasBorder && { b: 1, borderColor: 'qz-component-badge-border' })}
    {...box}
  >
    {children}
  </Box>
);
