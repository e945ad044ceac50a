import { Box, type ColorName } from '~/component-library';

/** Lies over the bar's last row of pixels, so that the chosen tab's line stands on it. */
export const TabBarRule = ({ color }: { color: ColorName }) => (
  <Box height={1} mt={-0.125} pointerEvents="none">
    <Box height={1} backgroundColor={color} />
  </Box>
);
