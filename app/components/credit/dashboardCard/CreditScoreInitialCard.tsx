import { memo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { useLoadInitialBasicCreditScoreData } from '~/state/credit/useBasicCreditScoreData';
import { CreditScoreCard } from './CreditScoreCard';

export const CreditScoreInitialCard = memo(function CreditScoreInitialCard() {
  const { basicCreditData, experianSubscription, loading } = useLoadInitialBasicCreditScoreData();
  return (
    <CreditScoreCard
      {...{ basicCreditData, experianSubscription, loading }}
      showNextReportNotice
      enrollmentPath="Dashboard"
      onPress={() => trackEvent('Dashboard_CreditScoreCard Tapped')}
    />
  );
});
