/*
 * Draws a column of axis labels beside three horizontal lines, with a row of six month labels
 * below the lines. The height is fixed at 175 unless `frame` replaces it, and the lines spread
 * over what the months leave free.
 */
import { Box } from '../primitives/Box';
import { Row, type RowProps } from '../primitives/Row';
import { SkeletonBar } from './SkeletonBar';

/**
 * Used for both the axis labels and the lines, so their numbers stay equal.
 */
const LINES = ['top', 'middle', 'bottom'];
const MONTHS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth'];

/** The placeholder for the history of a credit score. */
export const SkeletonCreditScoreChart = (frame: RowProps) => (
  <Row p={2} width="100%" height={175} backgroundColor="qz-color-fill-default" {...frame}>
    <Box mr={2} mb={2.5} justifyContent="space-between">
      {LINES.map((line) => (
        <SkeletonBar key={line} width={18} height={15} />
      ))}
    </Box>
    <Box flex={1}>
      <Box flex={1} justifyContent="space-between">
        {LINES.map((line) => (
          <Box
            key={line}
            height={10}
            bb={1}
            borderStyle="solid"
            borderColor="qz-component-skeletonLoader-default"
          />
        ))}
      </Box>
      <Row mt={1} justifyContent="space-between">
        {MONTHS.map((month) => (
          <SkeletonBar key={month} width={25} height={15} />
        ))}
      </Row>
    </Box>
  </Row>
);
