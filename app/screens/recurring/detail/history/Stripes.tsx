import { Box } from '~/component-library';

const LINES = Array.from({ length: 35 }, (_, index) => index);
const SLANTED = { transform: [{ rotate: '-45deg' }] };

/**
 * Diagonal lines that fill a narrow column. The parent must clip them, because they are wider than
 * the column.
 */
export const Stripes = () =>
  LINES.map((line) => (
    <Box
      key={line}
      height={6}
      width="200%"
      ml={-1}
      bb={1}
      borderColor="qz-color-fill-default"
      style={SLANTED}
    />
  ));
