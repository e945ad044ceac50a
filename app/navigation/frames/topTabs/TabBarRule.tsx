import { Box, type ColorName } from '~/component-library';

/**
 * The line below a tab bar. It covers the bar's last row of pixels, so that the selected tab's
 * underline touches it.
 */
export const TabBarRule = ({ color }: { color: ColorName }) => (
  <Box height={1} mt={-0.125} pointerEvents="none">
    <Box height={1} backgroundColor={color} />
  </Box>
);
