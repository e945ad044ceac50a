/*
 * Draws three heading bars above a row of seven columns, each with a short bar for the day and two
 * round pills for dates. `frame` comes last on the outer box, so a caller can override its
 * padding, color and width.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { SkeletonBar } from './SkeletonBar';
import { SkeletonPill } from './SkeletonPill';

/**
 * The names are never shown. They serve as keys, and their number sets the number of columns.
 */
const DAYS = ['Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa', 'Su'];

/** The placeholder for a calendar week with its heading. */
export const SkeletonCalendar = (frame: BoxProps) => (
  <Box pv={3} ph={2} backgroundColor="qz-color-fill-default" width="100%" {...frame}>
    <Box mb={3}>
      <SkeletonBar width={96} height={24} />
      <SkeletonBar width={243} height={16} mv={1} />
      <SkeletonBar width={169} height={16} />
    </Box>
    <Box width="100%" pv={1.5} ph={0.5}>
      <Row justifyContent="space-between">
        {DAYS.map((day) => (
          <Box key={day} alignItems="center">
            <SkeletonBar width={25} height={15} />
            <SkeletonPill width={32} height={32} mv={1} />
            <SkeletonPill width={32} height={32} />
          </Box>
        ))}
      </Row>
    </Box>
  </Box>
);
