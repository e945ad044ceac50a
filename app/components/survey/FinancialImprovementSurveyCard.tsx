/*
 * Shows the survey in a card that can be dismissed, or nothing if the user should not be asked
 * now. The hook makes that decision and also provides the dismissal and the props of the survey.
 */
import { memo } from 'react';
import { Card, CardTitle } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { FinancialImprovementSurvey } from './FinancialImprovementSurvey';
import { FinancialImprovementSurveyDashboardCard_ViewerFragmentDoc as Document } from './FinancialImprovementSurveyCard.generated';
import { useFinancialImprovementSurveyCard } from './useFinancialImprovementSurveyCard';

export const FinancialImprovementSurveyCard = memo(function FinancialImprovementSurveyCard({
  viewer,
}: {
  viewer: FragmentType<typeof Document> | undefined;
}) {
  // What remains in `survey` is the age and the function that opens the sheet, exactly the props
  // that `FinancialImprovementSurvey` needs.
  const { shouldShowSurvey, dismissSurvey, ...survey } = useFinancialImprovementSurveyCard(
    getFragment(Document, viewer),
  );
  if (!shouldShowSurvey) return null;

  return (
    <Card
      mh={2}
      mb={3}
      title={
        <CardTitle
          title="Help Us Improve Velmor Money"
          rightContent="dismissable"
          onPress={dismissSurvey}
        />
      }
      slot={<FinancialImprovementSurvey {...survey} />}
    />
  );
});
