/*
 * Turns the savings estimate in the viewer's data into a dismissible card with an animated
 * sentence. The cases in which the card stays hidden are settled before the amount is formatted.
 * The parent may pass a ref and a visibility flag, which go on to the animation. Dismissing sets a
 * stored flag that the component reads when it renders.
 */
import { getNames } from '~/analytics/getNames';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Card, CardTitle } from '~/component-library';
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { getFragment } from '~/graphql/getFragment';
import { formatCurrencyForAnnualProjection } from '~/models/dashboard/formatCurrencyForAnnualProjection';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { SmartRecommendationCard_ViewerFragmentDoc } from './SmartRecommendationCard.generated';
import { TypingAnimationCard } from './TypingAnimationCard';

function dismissCard(): void {
  dismiss('financialGoalsSmartRecommendationOnDashboard');
  trackEvent('Financial Goals Smart Recommendation Card Dismissed');
}

/** Shows how much a user without a savings goal could save in a year. */
export function SmartRecommendationCard({ viewer: fragment, props }: DashboardCardProps) {
  const viewer = getFragment(SmartRecommendationCard_ViewerFragmentDoc, fragment);
  const isDismissed = useDismissedValue('financialGoalsSmartRecommendationOnDashboard');
  // Without props the card still renders, but the animation is told that it is not visible.
  const { isCardVisible = false, cardRef } = props ?? {};
  const feature = viewer?.financialGoalFeature;
  // A goal whose setup is incomplete does not count, so a user with only such goals still sees the
  // card.
  const hasGoal = feature?.smartRecommendationGoals.some(
    ({ config }) => config.__typename !== 'IncompleteSetupGoalConfig',
  );
  const estimate = feature?.financialInfo?.estimatedAutomatedSavings.moderate;
  // Shows nothing if the minimum is 0, because the user may have no money left to save.
  if (!viewer || isDismissed || hasGoal || !estimate?.minSavingsCents) return null;

  // The minimum decides whether the card appears, but the text uses the maximum: 1000 and 5000
  // cents format 5000, while 0 and 5000 show nothing.
  const { annualProjectionCents, formattedAnnualProjectionText: amount } =
    formatCurrencyForAnnualProjection(estimate.maxSavingsCents);
  // Without a name the sentence simply starts with "We detected".
  const greeting = viewer.name ? `Hey ${getNames(viewer.name).firstName}! ` : '';
  return (
    <Box minHeight={246} mb={3} color="qz-color-data-primary-areafill">
      <Card
        m={2}
        title={
          <CardTitle
            title="Smart Recommendation"
            rightContent="dismissable"
            onPress={dismissCard}
          />
        }
      >
        <TypingAnimationCard
          ref={cardRef}
          text={`${greeting}We detected you could save ${amount} in the next 12 months when using Goals.`}
          isVisible={isCardVisible}
          annualProjectionCents={annualProjectionCents}
        />
      </Card>
    </Box>
  );
}
