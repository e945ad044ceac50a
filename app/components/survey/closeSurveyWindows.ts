/*
 * Marks every survey step that is due for closing at the user's age with the same outcome.
 */
import { getDismissiblesToDismiss } from '~/models/survey/surveyWindows';
import { markDismissible } from '~/state/dismissibles/markDismissible';

export function closeSurveyWindows(
  userAgeInDays: number,
  outcome: 'completed' | 'dismissed',
): void {
  for (const stepName of getDismissiblesToDismiss(userAgeInDays))
    markDismissible({ stepName, outcome });
}
