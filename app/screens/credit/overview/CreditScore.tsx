/*
 * Decides between the locked page, an error message, a skeleton and the score overview. The choice
 * rests on whether loading has ended, whether the user is verified at the bureau and whether both
 * the scores and the subscription have arrived. An effect also opens an alert when the page gets
 * stuck.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { SkeletonScreen } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useLoadInitialBasicCreditScoreData } from '~/state/credit/useBasicCreditScoreData';
import { useCreditScoreState } from '~/state/credit/useCreditScoreState';
import { logger } from '~/utilities/logger/logger';
import { MessageCard } from '../MessageCard';
import { UNEXPECTED_ERROR } from '../useAlertErrorHandling';
import { LockedCreditScore } from './LockedCreditScore';
import { OverviewScreen } from './OverviewScreen';

export function CreditScore({ navigationTabScreen = false }: { navigationTabScreen?: boolean }) {
  const { basicCreditData, experianSubscription, loading, errorTimeoutMessage } =
    useLoadInitialBasicCreditScoreData();
  const [hasBasicCreditData, hasExperianSubscription] = [!!basicCreditData, !!experianSubscription];
  // With the mock scores of the debug menu, the screen is never locked, even if the user has not
  // enrolled.
  const { autoFillMockCreditScoreData, isUnreachable } = useCreditScoreState();
  // A missing subscription gives undefined, not `false`, so it counts as stuck and not as locked.
  const isLocked =
    !loading &&
    !autoFillMockCreditScoreData &&
    experianSubscription?.isVerifiedWithExperian === false;
  const isStuck = !loading && !isLocked && !(hasBasicCreditData && hasExperianSubscription);
  const isInFront = useIsFocused();

  // Remembers that the alert has opened. Otherwise, it would open again as soon as the user closes
  // it.
  const hasAlerted = useRef(false);
  useEffect(() => {
    // A new load makes `isStuck` false and so clears the mark, which lets the next failure open
    // its own alert.
    if (!isStuck) hasAlerted.current = false;
    // The mark stays unset while another screen is in front. The effect runs again when the focus
    // changes, so the alert is postponed until the user returns.
    if (!isStuck || isUnreachable || !isInFront || hasAlerted.current) return;
    hasAlerted.current = true;
    logger.error('CreditScoreScreen is in a stuck state.', {
      hasBasicCreditData,
      hasExperianSubscription,
    });
    void showAlert({ title: 'Hmm...', message: UNEXPECTED_ERROR, canClose: true });
  }, [isStuck, isUnreachable, isInFront, hasBasicCreditData, hasExperianSubscription]);

  if (isLocked)
    return <LockedCreditScore supportPhoneNumber={experianSubscription.supportPhoneNumber} />;
  if (isStuck) return <MessageCard m={2} message={errorTimeoutMessage ?? UNEXPECTED_ERROR} />;
  // Only a running load gets here with a part missing, since a finished one would be locked or
  // stuck.
  if (!basicCreditData || !experianSubscription)
    return <SkeletonScreen.CreditScoreOverview hideDial={false} />;
  return (
    <OverviewScreen basicScoreData={basicCreditData} navigationTabScreen={navigationTabScreen} />
  );
}
