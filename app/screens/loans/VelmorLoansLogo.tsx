/*
 * Draws the loans logo, in its dark-background form if the theme is dark.
 */
import { useTheme, VelmorFOCLogo } from '~/component-library';

export const VelmorLoansLogo = ({ height = 17 }: { height?: number }) => (
  <VelmorFOCLogo variant="loans" height={height} onDark={useTheme().colorScheme === 'dark'} />
);
