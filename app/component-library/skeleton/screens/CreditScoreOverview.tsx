import { Card } from '../../card/Card';
import { SkeletonCardHeading } from '../SkeletonCardHeading';
import { SkeletonCreditScoreChart } from '../SkeletonCreditScoreChart';
import { SkeletonCreditScoreDial } from '../SkeletonCreditScoreDial';
import { SkeletonScreen } from '../SkeletonScreen';
import { Box } from '../../primitives/Box';
import { SkeletonRows } from './SkeletonRows';

/** The placeholder for the credit score, or with `hideDial` for the credit report. */
export const CreditScoreOverview = ({ hideDial = false }: { hideDial?: boolean }) => (
  <SkeletonScreen accessibilityLabel="The Credit Score screen is currently loading">
    <Box mh={2}>
      {!hideDial && (
        <Card>
          <SkeletonCreditScoreDial />
        </Card>
      )}
      <SkeletonCardHeading mt={3} />
      <Card>
        <SkeletonCreditScoreChart />
      </Card>
      <SkeletonCardHeading mt={3} />
      <Card>
        <SkeletonRows count={4} variant="c" />
      </Card>
    </Box>
  </SkeletonScreen>
);
