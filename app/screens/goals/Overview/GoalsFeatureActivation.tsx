/*
 * Introduces the goals feature to users before they continue to goal creation. A query decides
 * which set of steps the carousel shows, and the carousel reports page changes back into `index`.
 * "Continue" uses that index to tell the parent which step was on the screen.
 */
import { useState, type ReactNode } from 'react';
import { Button, SafeAreaBox } from '~/component-library';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { useMarkUserJourneyFunnelEntry } from '~/state/dismissibles/useMarkUserJourneyFunnelEntry';
import { BONUSES_COHORT } from '../BONUSES_COHORT';
import { FeatureActivationCarousel } from './FeatureActivationCarousel';
import {
  featureActivationSteps,
  featureActivationStepsWithBonuses,
} from './featureActivationSteps';
import { GoalFeatureActivationDocument } from './GoalFeatureActivation.generated';

interface Props {
  /** Receives the tracking name of the step that is on the screen. */
  onContinue: (screen: string) => void;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
}

const EDGES = ['bottom'] as const;

export function GoalsFeatureActivation({ onContinue, ...header }: Props) {
  // Starts at 0 to match the first page, because the carousel reports a position just when it
  // snaps to an item.
  const [index, setIndex] = useState(0);
  const [{ data }] = useQuery({ query: GoalFeatureActivationDocument, isEssential: true });
  // Placed before the loading check, as hooks must be, so it also runs while the query is loading.
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.goalsActivation);
  if (!data) return <PageLoader />;

  // Any other cohort, or no viewer at all, gets the standard steps.
  const steps =
    data.viewer?.financialGoalsBonusesCohort?.slug === BONUSES_COHORT
      ? featureActivationStepsWithBonuses
      : featureActivationSteps;
  return (
    <SafeAreaBox flex={1} edges={EDGES} backgroundColor="qz-color-surface-default">
      <HomeScreenPseudoHeader {...header} />
      <FeatureActivationCarousel steps={steps} setActiveIndex={setIndex} />
      <Button
        m={3}
        mt={1}
        size="xLarge"
        label="Continue"
        onPress={() => onContinue(steps[index]?.screenEventProperty ?? '')}
      />
    </SafeAreaBox>
  );
}
