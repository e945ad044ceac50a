/*
 * Closes the survey steps that belong to the user's age, with a given outcome. A dismissal closes
 * them as dismissed first and then sends an analytics event that contains the survey question.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { getDismissiblesToDismiss } from '~/models/survey/surveyWindows';
import { userSentimentSurveyPrompt as question } from '~/navigation/helpers/engagement/surveyAnswers';
import { markDismissible } from '~/state/dismissibles/markDismissible';

export function closeSurveyWindows(
  userAgeInDays: number,
  outcome: 'completed' | 'dismissed',
): void {
  for (const stepName of getDismissiblesToDismiss(userAgeInDays))
    markDismissible({ stepName, outcome });
}

export function dismissSurvey(userAgeInDays: number): void {
  closeSurveyWindows(userAgeInDays, 'dismissed');
  trackEvent('User Sentiment Survey Dismissed', { question });
}
