/*
 * Connects the survey steps for the user's age with the marks stored for the viewer. Two sets of
 * steps are kept apart: one tells whether the survey is open, the other whether its eligibility
 * event is still due. This way, recording the event doesn't close the survey.
 */
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import {
  getDismissiblesToDismiss,
  getTrackedDismissibles,
  isAnyOpen,
} from '~/models/survey/surveyWindows';
import { markDismissible } from '~/state/dismissibles/markDismissible';
import { closeSurveyWindows } from './closeSurveyWindows';
import { UseFinancialImprovementSurveyDismissibles_ViewerFragmentDoc as Document } from './FinancialImprovementSurveyCard.generated';

export function useFinancialImprovementSurveyDismissibles(
  viewer: FragmentType<typeof Document> | undefined,
  userAgeInDays: number,
) {
  // While the viewer is not loaded, there are no marks.
  const marks = getFragment(Document, viewer)?.dismissibles ?? [];
  const trackedKeys = getTrackedDismissibles(userAgeInDays);
  return {
    isEligibleForSurvey: isAnyOpen(getDismissiblesToDismiss(userAgeInDays), marks),
    shouldFireEligibilityEvent: isAnyOpen(trackedKeys, marks),
    dismissSurveyDismissible: () => closeSurveyWindows(userAgeInDays, 'dismissed'),
    markEligibilityTracked: () => {
      for (const stepName of trackedKeys) markDismissible({ stepName, outcome: 'completed' });
    },
  };
}
