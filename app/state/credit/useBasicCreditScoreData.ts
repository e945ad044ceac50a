import { DateTime } from 'luxon';
import { useEffect, useRef } from 'react';
import type { ExperianSubscription, ScorePoint } from '~/models/credit/CreditReport';
import { useIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { useToday } from '../slices/appState/useToday';
import { refetchBasicCreditScoreData } from './historySync';
import { useCreditScoreState } from './useCreditScoreState';
import { useIsFirstDisplay } from './useIsFirstDisplay';

const DEMO: { basicCreditData: readonly ScorePoint[]; experianSubscription: ExperianSubscription } =
  {
    basicCreditData: ['678', '640', '620', '615', '635', '660'].map((score, months) => ({
      score,
      score_date: DateTime.now().minus({ months }).toISODate(),
    })),
    experianSubscription: {
      isEnrolledWithExperian: true,
      isVerifiedWithExperian: true,
      supportPhoneNumber: '',
      velmorHistoricalCreditDataUrl: null,
      nextScoreDate: null,
      nextReportDate: null,
      subscriptionSource: null,
    },
  };

const doNothing = () => undefined;

/**
 * Returns the score history. Loads it if it is missing when the screen opens, and whenever a new
 * score is due.
 */
export function useLoadInitialBasicCreditScoreData() {
  const state = useCreditScoreState();
  const { basicCreditData, experianSubscription, loading, isUnscorable } = state;
  // Does not load the scores if another card of the dashboard has just done so. If the user has no
  // score, the data stays missing, and each card would load it again.
  const mayLoad = useIsFirstDisplay() && !state.wasJustLoaded;
  const isDue = !loading && (state.nextScoreDateIsAvailable || (mayLoad && !basicCreditData));

  // Repeats the request once a day, because a new score may be late and the app may stay open for
  // weeks.
  const today = useToday();
  const askedOn = useRef<string>(null);
  useEffect(() => {
    if (!isDue || askedOn.current === today) return;
    askedOn.current = today;
    refetchBasicCreditScoreData();
  }, [isDue, today]);

  if (useIsScrambled()) {
    return {
      ...DEMO,
      loading,
      isUnscorable,
      isInErrorTimeout: false,
      errorTimeoutMessage: null,
      refetch: doNothing,
    };
  }
  return {
    basicCreditData,
    experianSubscription,
    loading: loading || (mayLoad && !basicCreditData),
    isUnscorable,
    isInErrorTimeout: state.isInErrorTimeout,
    errorTimeoutMessage: state.errorTimeoutMessage,
    refetch: refetchBasicCreditScoreData,
  };
}

export function useExistingBasicCreditScoreData() {
  const { basicCreditData, experianSubscription, loading, isUnscorable } = useCreditScoreState();
  return useIsScrambled()
    ? { ...DEMO, loading: false, isUnscorable: false }
    : { basicCreditData, experianSubscription, loading, isUnscorable };
}
