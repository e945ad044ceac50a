/*
 * Puts the introduction over the spending tab for as long as the onboarding badge of the tab is
 * visible. Closing the introduction dismisses that same badge, which makes the cover disappear.
 * Viewing the introduction is tracked by the hook, and a press on its button by the function that
 * the hook returns.
 */
import type { ReactNode } from 'react';
import { useIsOnboardingTabBadgeVisible } from '~/components/tabBadge/useIsOnboardingTabBadgeVisible';
import { SpendingIntro } from '~/images/spending/SpendingIntro';
import { Reachable } from '~/navigation/frames/Reachable';
import { dismiss } from '~/state/dismissibles/dismiss';
import { OnboardingNewTabIntroScreenCover } from './OnboardingNewTabIntroScreenCover';
import { useOnboardingModalEventTracking } from './useOnboardingModalEventTracking';

/**
 * The key must be the one that the visibility hook gets below. With another key, the cover would
 * stay open.
 */
const close = () => dismiss('onboardingTabBadgeSpending');

/** Shows the spending tab. On the user's first visit, an introduction covers it. */
export function OnboardingIntroAlert({ children }: { children: ReactNode }) {
  const { isVisible, viewer } = useIsOnboardingTabBadgeVisible('onboardingTabBadgeSpending');
  const trackDismissed = useOnboardingModalEventTracking({
    isModalVisible: isVisible,
    source: 'spending',
  });
  // The tab stays mounted at the same place with or without the cover, so it keeps its state when
  // the introduction closes.
  return (
    <>
      <Reachable isInFront={!isVisible}>{children}</Reachable>
      {isVisible && (
        <OnboardingNewTabIntroScreenCover
          heading="Welcome to Your Spending Overview"
          text="The Spending tab is a great place to see where your money is going and how your spending and income trends over time."
          viewer={viewer}
          image={<SpendingIntro />}
          buttonLabel="View my spending"
          handleOnPress={() => {
            trackDismissed();
            close();
          }}
          onClose={close}
        />
      )}
    </>
  );
}
