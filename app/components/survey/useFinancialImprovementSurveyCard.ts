import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import {
  getDismissiblesToDismiss,
  getTrackedDismissibles,
  isAnyOpen,
} from '~/models/survey/surveyWindows';
import { userSentimentSurveyPrompt as question } from '~/navigation/helpers/engagement/surveyAnswers';
import { markDismissible } from '~/state/dismissibles/markDismissible';
import { FinancialImprovementSurveyDashboardCard_ViewerFragmentDoc as Document } from './FinancialImprovementSurveyCard.generated';

export type SurveyViewer = FragmentType<typeof Document> | undefined;

function getAgeInDays(createdAt: string | null | undefined): number {
  if (!createdAt) return 0;
  return Math.round(
    DateTime.local().startOf('day').diff(DateTime.fromISO(createdAt).startOf('day'), 'days').days,
  );
}

export function useFinancialImprovementSurveyCard(source: SurveyViewer) {
  const viewer = getFragment(Document, source);
  const userAgeInDays = getAgeInDays(viewer?.created_at);
  const marks = viewer?.dismissibles ?? [];
  const shouldShowSurvey =
    viewer?.surveyCohort.slug === 'financial-improvement-survey-v1_on' &&
    isAnyOpen(getDismissiblesToDismiss(userAgeInDays), marks);
  const shouldFireEligibilityEvent =
    shouldShowSurvey && isAnyOpen(getTrackedDismissibles(userAgeInDays), marks);

  useEffect(() => {
    if (!shouldFireEligibilityEvent) return;
    trackEvent('User Sentiment Survey Eligible', {
      userAgeInDays: String(userAgeInDays),
      question,
    });
    for (const stepName of getTrackedDismissibles(userAgeInDays))
      markDismissible({ stepName, outcome: 'completed' });
  }, [shouldFireEligibilityEvent, userAgeInDays]);

  return { userAgeInDays, shouldShowSurvey };
}
