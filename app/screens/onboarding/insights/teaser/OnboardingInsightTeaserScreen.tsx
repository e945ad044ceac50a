/*
 * Decides, once the insight data has settled, whether to show insight cards, show a teaser for
 * users without data, or move on without showing either. The effect handles tracking and the
 * automatic skip, while the render below picks the matching view from the same flags. Both test
 * for cards first, and that order must stay the same in the two places or the events will not
 * match the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { logger } from '~/utilities/logger/logger';
import { useInsightCards } from './useInsightCards';
import {
  OnboardingInsightTeaserUI,
  OnboardingNoDataTeaserScreen,
  TeaserLoadingScreen,
} from './teaserViews';

const SKIPPED = 'Skipped Onboarding Insight Teaser';

/**
 * Turns pairs into event fields, so ['bills', 3] becomes bills_count: 3. Number() makes a null
 * count 0, and a repeated name keeps only its last count.
 */
const asCounts = (entries: [name: string, count: unknown][]) =>
  Object.fromEntries(entries.map(([name, count]) => [`${name}_count`, Number(count)]));

interface Props {
  onContinue: () => void;
  navigateToLinkAccounts: () => void;
}

export function OnboardingInsightTeaserScreen({ onContinue, navigateToLinkAccounts }: Props) {
  const teaser = useInsightCards();
  const { fetching, insightCards, userInstitutions } = teaser;
  const hasCards = insightCards.length > 0;
  const showsTypical = teaser.inOnboardingTeaserScreenNoDataExperiment;
  const isFocused = useIsFocused();

  // As an effect event it reads the latest props and data without making them triggers. A change
  // of focus alone therefore does not run it again.
  const decide = useEffectEvent(() => {
    if (!isFocused) return;
    if (hasCards) {
      trackEvent('Teaser Screen Shown', {
        cards_shown: insightCards.map(({ type }) => type),
        ...asCounts(insightCards.map(({ type, count }) => [type, count])),
        num_accounts: userInstitutions.length,
        linked_institution_names: userInstitutions,
      });
    } else if (showsTypical) {
      trackEvent('No Data Teaser Screen Shown');
    } else {
      // Picking the six groups by name keeps other fields of the object out of the event.
      const { all, active, inactive, bills, cancellable, negotiable } =
        teaser.subscriptionGroupCounts;
      trackEvent(SKIPPED, {
        reason: 'card_threshold_not_met',
        source: 'onboarding',
        ...asCounts(Object.entries({ all, active, inactive, bills, cancellable, negotiable })),
      });
      onContinue();
    }
  });
  // Serialized so the effect compares contents: a new array with equal cards does not track the
  // event or call onContinue a second time.
  const findings = JSON.stringify([insightCards, userInstitutions, showsTypical]);
  useEffect(() => {
    if (!fetching) decide();
  }, [fetching, findings]);

  const actions = {
    handleContinue: () => {
      trackEvent('Continued Onboarding Insight Teaser');
      onContinue();
    },
    handleLinkAdditionalAccount: () => {
      trackEvent('Link Additional Accounts Onboarding Insight Teaser');
      navigateToLinkAccounts();
    },
  };
  const handleSkip = () => {
    logger.warn('OnboardingInsightTeaserScreen Manually Skipped', { insightCards, fetching });
    trackEvent(SKIPPED, { reason: 'data_took_too_long' });
    onContinue();
  };

  if (!fetching && hasCards) {
    return (
      <OnboardingInsightTeaserUI
        {...actions}
        insightCards={insightCards}
        onboardingTeaserRedesignExperimentCohort={teaser.onboardingTeaserRedesignExperimentCohort}
      />
    );
  }
  if (!fetching && showsTypical) return <OnboardingNoDataTeaserScreen {...actions} />;
  // Also covers the automatic skip, where loading is over but there is nothing to show while
  // onContinue takes effect.
  return <TeaserLoadingScreen handleSkip={handleSkip} />;
}
