import type { ReactNode } from 'react';
import { Box, SafeAreaBox, ScreenLoader, ScrollBox, usePxToBaseUnits } from '~/component-library';
import { getReportAsOfString } from '~/models/credit/asOfDate';
import type { CreditFactorAssessment } from '~/models/credit/grades/CreditFactorAssessment';
import { useCreditReport } from '~/state/credit/useCreditReport';
import type { WithHeader } from '../CreditScreenProps';
import { MessageCard } from '../MessageCard';
import { useScrollingCreditScoreHeader } from './useScrollingCreditScoreHeader';

/**
 * The height of the colored area above the header, which is visible only while the user pulls the
 * page down.
 */
const BACKDROP = 500;

interface Props extends WithHeader {
  title: string;
  assessment: CreditFactorAssessment;
  loading: boolean;
  children: ReactNode;
}

export function CreditFactorScreen({
  title,
  assessment,
  loading,
  setNavigationOptions,
  children,
}: Props) {
  const { report, errorTimeoutMessage, creditFulfillmentFailure } = useCreditReport();
  // If the report has failed to load, shows the error instead of a grade and details. An empty list
  // would look like a clean record.
  const failure = report ? null : (errorTimeoutMessage ?? creditFulfillmentFailure?.publicMessage);
  const hasFindings = !!report || (!loading && !failure);
  const { header, onScroll } = useScrollingCreditScoreHeader({
    title,
    assessment: hasFindings ? assessment : null,
    asOf: getReportAsOfString(report),
    setNavigationOptions,
  });
  const pullUp = -usePxToBaseUnits()(BACKDROP);

  return (
    <Box flex={1}>
      <ScrollBox
        flex={1}
        backgroundColor="qz-color-surface-subtle"
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        <SafeAreaBox edges={['bottom']}>
          <Box
            height={BACKDROP}
            mt={pullUp}
            backgroundColor="qz-component-screenNavigation-fill-tertiary"
          />
          {header}
          <Box p={2} gap={3}>
            {hasFindings ? children : !loading && failure && <MessageCard message={failure} />}
          </Box>
        </SafeAreaBox>
      </ScrollBox>
      <ScreenLoader loading={loading} />
    </Box>
  );
}
