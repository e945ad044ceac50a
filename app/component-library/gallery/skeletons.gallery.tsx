/*
 * Collects the building blocks of loading screens into groups, so that similar placeholders can be
 * compared next to each other. The entries are plain React elements, created once when the module
 * loads; hooks and drawing start only when the gallery renders them. Most blocks appear with their
 * default props, and rows and graphs also appear in their lettered variants. Unlike the gallery of
 * screen skeletons, which derives its entries from an object, this one is written by hand, so a
 * new block must be imported and placed in a group.
 */
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { SkeletonBarGraph } from '../skeleton/SkeletonBarGraph';
import { SkeletonCalendar } from '../skeleton/SkeletonCalendar';
import { SkeletonCardFooterButton } from '../skeleton/SkeletonCardFooterButton';
import { SkeletonCardHeading } from '../skeleton/SkeletonCardHeading';
import { SkeletonChart } from '../skeleton/SkeletonChart';
import { SkeletonChip } from '../skeleton/SkeletonChip';
import { SkeletonContentRow } from '../skeleton/SkeletonContentRow';
import { SkeletonCreditScoreCard } from '../skeleton/SkeletonCreditScoreCard';
import { SkeletonCreditScoreChart } from '../skeleton/SkeletonCreditScoreChart';
import { SkeletonCreditScoreDial } from '../skeleton/SkeletonCreditScoreDial';
import { SkeletonGraph } from '../skeleton/SkeletonGraph';
import { SkeletonLabelValue } from '../skeleton/SkeletonLabelValue';
import { SkeletonLargeText } from '../skeleton/SkeletonLargeText';
import { SkeletonLineOfText } from '../skeleton/SkeletonLineOfText';
import { SkeletonProgressBar } from '../skeleton/SkeletonProgressBar';
import { SkeletonSheetFooter } from '../skeleton/SkeletonSheetFooter';
import { SkeletonSpacer } from '../skeleton/SkeletonSpacer';
import { SkeletonSpendingBreakdown } from '../skeleton/SkeletonSpendingBreakdown';
import { SkeletonSubscriptionCard } from '../skeleton/SkeletonSubscriptionCard';
import type { GalleryFamily } from './GalleryFamily';

/**
 * The keys name the groups. A `Box` with a gap separates the blocks of a group, whereas `rows` and
 * `buttons` use a bare fragment, so there any space between the blocks comes from the blocks
 * themselves.
 */
export const family: GalleryFamily = {
  title: 'Skeletons',
  variants: {
    rows: (
      <>
        <SkeletonContentRow />
        <SkeletonContentRow variant="a" />
        <SkeletonContentRow variant="b" />
        <SkeletonContentRow variant="c" />
      </>
    ),
    texts: (
      <Box gap={2}>
        <SkeletonCardHeading />
        <SkeletonLabelValue />
        <SkeletonLargeText />
        <SkeletonLineOfText />
        <SkeletonProgressBar />
        <SkeletonSpacer />
        <SkeletonChip />
      </Box>
    ),
    buttons: (
      <>
        <SkeletonCardFooterButton />
        <SkeletonSheetFooter />
      </>
    ),
    graphs: (
      <Box gap={2}>
        <SkeletonGraph />
        <SkeletonGraph variant="a" />
        <SkeletonGraph variant="b" />
        <SkeletonBarGraph />
        <SkeletonChart />
      </Box>
    ),
    'credit score': (
      <Box gap={2}>
        <SkeletonCreditScoreCard />
        <SkeletonCreditScoreChart />
        <SkeletonCreditScoreDial />
      </Box>
    ),
    others: (
      <Box gap={2}>
        <SkeletonCalendar />
        <SkeletonSpendingBreakdown />
        <Row>
          <SkeletonSubscriptionCard />
        </Row>
      </Box>
    ),
  },
};
