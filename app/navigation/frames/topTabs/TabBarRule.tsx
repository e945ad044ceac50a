import { Box, type ColorName } from '~/component-library';

/**
 * The line below a tab bar. It overlaps the tab bar by one pixel, so that no gap appears below the
 * selected tab's underline.
 */
export const TabBarRule = ({ color }: { color: ColorName }) => (
  <Box height={1} mt={-0.125} pointerEvents="none">
    <Box height={1} backgroundColor={color} />
  </Box>
);
