/*
 * Lays out the cards of the spending tab for the period that the loaded data belongs to. The
 * viewer comes from the spending query and is passed down to the cards, while the shown period
 * comes from the surrounding provider. The type of that period decides which of the cards can
 * appear.
 */
import { memo } from 'react';
import { Box } from '~/component-library';
import { ActivatedBudgetCardMonthContainer } from '~/components/budget/monthlyCard/ActivatedBudgetCardMonthContainer';
import { ContentCardWrapper } from '~/components/contentCards/ContentCardWrapper';
import { FeedbackPrompt } from '~/components/feedback/FeedbackPrompt';
import { useSpendMonitorActivationEligibility } from '~/components/spending/useSpendMonitorActivationEligibility';
import { SpendLimitEntryPoint } from '~/models/spending/SpendLimitEntryPoint';
import { SpendingBreakdown } from '../breakdown/SpendingBreakdown';
import { FrequentSpend } from '../insights/cards/FrequentSpend';
import { HelpFooter } from '../insights/cards/HelpFooter';
import { LargestPurchases } from '../insights/cards/LargestPurchases';
import { NeedsCategorization } from '../insights/cards/NeedsCategorization';
import { NonSpendingCard } from '../insights/cards/NonSpendingCard';
import { Noteworthy } from '../insights/cards/Noteworthy';
import { SpendLimitCard } from '../limit/card/SpendLimitCard';
import { QuizCard } from '../quiz/entry/QuizCard';
import { useShownTimePeriod } from '../ShownTimePeriod';
import { getSpendLimitDate } from './getSpendingVariables';
import type { SpendingQuery } from './Spending.generated';

/**
 * The query can return no viewer. The cards need one, so the caller must rule out null first.
 */
export type SpendingViewer = NonNullable<SpendingQuery['viewer']>;

/**
 * Shows all cards below the summary. Each card adds the space below itself, so that a missing card
 * leaves no gap.
 */
export const SpendingCards = memo(function SpendingCards({ viewer }: { viewer: SpendingViewer }) {
  const timePeriod = useShownTimePeriod();
  // Runs for every type of period, because React needs the same hooks in each render. The result
  // matters only for months.
  const { inAnyActivationCohort } = useSpendMonitorActivationEligibility().ssmActivationEligibility;
  const isMonth = timePeriod.name === 'month';
  // The props that the insight cards share. Any slug other than this exact one turns the insight
  // screens off.
  const insight = {
    viewer,
    isSpendingInsightsScreensOn:
      viewer.spendingInsightsScreenCohort.slug === 'spending-insights-screens_on',
  };

  // A month can show every card, though the limit card also needs an activation cohort. A quarter
  // or a year leaves out the limit and budget cards, and a week leaves out the largest purchases
  // too. The two month cards take different days: the limit card gets today or the last day of the
  // month, and the budget card gets the start of the month.
  return (
    <Box backgroundColor="qz-color-surface-subtle">
      <Box ph={2} pt={1}>
        {isMonth && inAnyActivationCohort && (
          <SpendLimitCard
            spendLimitViewerFragment={viewer}
            date={getSpendLimitDate(timePeriod)}
            entryPoint={SpendLimitEntryPoint.spendTabEnableButton}
          />
        )}
        <QuizCard />
        {isMonth && (
          <ActivatedBudgetCardMonthContainer
            viewer={viewer}
            date={timePeriod.interval.start}
            entryPoint="Spending"
          />
        )}
        <ContentCardWrapper placement="Spending_1" mb={3} />
        <SpendingBreakdown viewer={viewer} />
        <FrequentSpend {...insight} />
        {timePeriod.name !== 'week' && <LargestPurchases {...insight} />}
        <Noteworthy {...insight} />
        <NeedsCategorization {...insight} />
        <NonSpendingCard viewer={viewer} />
        <HelpFooter />
      </Box>
      <Box pb={3}>
        <FeedbackPrompt featureIdentifier="spending" featureName="Velmor Money" mh={2} mb={3} />
      </Box>
    </Box>
  );
});
