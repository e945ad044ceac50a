/*
 * Decides whether the survey card is shown and supplies its actions. The age in days comes from
 * the sign-up date and selects the survey steps to look at. The card needs both an open step and
 * the cohort in which the experiment is on. When that first holds, an effect reports the
 * eligibility and marks it as reported.
 */
import { DateTime } from 'luxon';
import { useEffect, useEffectEvent } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import type { SurveySentiment } from '~/models/survey/surveyAnswers';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { UseFinancialImprovementSurvey_ViewerFragmentDoc as Document } from './FinancialImprovementSurveyCard.generated';
import {
  trackEligibleForFinancialImprovementSurvey,
  trackFinancialImprovementSurveyDismissed,
} from './trackSurvey';
import { useFinancialImprovementSurveyDismissibles } from './useFinancialImprovementSurveyDismissibles';

/**
 * Compares the starts of two local days, so the time of day has no influence: a sign-up on March
 * 15 at 23:59 counts as 5 days on March 20 at 0:00. Without a date the age is 0.
 */
function getAgeInDays(createdAt: string | null | undefined): number {
  if (!createdAt) return 0;
  return Math.round(
    DateTime.local().startOf('day').diff(DateTime.fromISO(createdAt).startOf('day'), 'days').days,
  );
}

export function useFinancialImprovementSurveyCard(
  source: FragmentType<typeof Document> | undefined,
) {
  const viewer = getFragment(Document, source);
  const userAgeInDays = getAgeInDays(viewer?.created_at);
  const {
    isEligibleForSurvey,
    shouldFireEligibilityEvent,
    dismissSurveyDismissible,
    markEligibilityTracked,
  } = useFinancialImprovementSurveyDismissibles(viewer, userAgeInDays);
  const shouldShowSurvey =
    viewer?.surveyCohort.slug === 'financial-improvement-survey-v1_on' && isEligibleForSurvey;

  // Includes the cohort, so users who don't see the survey are not reported as eligible.
  const isNewlyEligible = shouldShowSurvey && shouldFireEligibilityEvent;
  // An effect event keeps this function, which is new on each render, out of the dependencies of
  // the effect.
  const markTracked = useEffectEvent(markEligibilityTracked);
  useEffect(() => {
    if (!isNewlyEligible) return;
    trackEligibleForFinancialImprovementSurvey(userAgeInDays);
    markTracked();
  }, [isNewlyEligible, userAgeInDays]);

  return {
    userAgeInDays,
    shouldShowSurvey,
    dismissSurvey: () => {
      dismissSurveyDismissible();
      trackFinancialImprovementSurveyDismissed();
    },
    openSurveyFeedbackSheet: (userSentiment: SurveySentiment) =>
      void openModal(Route.AppModal_FinancialImprovementSurveyFeedback, {
        userSentiment,
        userAgeInDays,
        source: 'app',
      }),
  };
}
