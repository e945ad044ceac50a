/*
 * Draws a horizontal line as the bottom border of an empty, full-width box.
 */
import { Box } from '~/component-library';

export const Separator = () => <Box width="100%" bb={1} borderColor="qz-color-border-default" />;
