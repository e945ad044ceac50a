/*
 * Draws six bordered tiles in a row, each with a small hollow square above a short bar. The row is
 * aligned to its end, which puts the last, highlighted tile next to the right margin.
 */
import { Box } from '../../primitives/Box';
import { Row } from '../../primitives/Row';
import { SkeletonBar } from '../SkeletonBar';
import { SkeletonBox } from '../SkeletonBox';

/**
 * Must run from 1 without gaps, because the highlighted tile is found by comparing its number with
 * the length.
 */
const MONTHS = [1, 2, 3, 4, 5, 6];
const RADIUS = 'qz-dimension-border-radius-medium';

/** The placeholder for the row of months in a debt paydown plan. The last month is selected. */
export const DebtPaydownPlanProgressRings = () => (
  <Row justifyContent="flex-end" mr={2}>
    {MONTHS.map((month) => {
      // True just for month 6 of 6, whose border is 2 wide; months 1 to 5 get a border of 1.
      const isChosen = month === MONTHS.length;
      return (
        <Box
          key={month}
          width={57}
          height={70}
          ml={1}
          borderRadius={RADIUS}
          borderWidth={isChosen ? 2 : 1}
          borderColor={isChosen ? 'white' : 'white20'}
          alignItems="center"
          justifyContent="center"
        >
          <SkeletonBox
            width={23}
            height={23}
            borderRadius={RADIUS}
            backgroundColor="transparent"
            borderWidth={2}
            borderColor="qz-component-skeletonLoader-default"
          />
          <SkeletonBar width={24} height={10} mt={1} />
        </Box>
      );
    })}
  </Row>
);
