/*
 * Shows a welcome cover for the Spending tab while its onboarding badge is visible, and renders
 * nothing otherwise. The same key decides the visibility and is dismissed on closing.
 */
import { useIsOnboardingTabBadgeVisible } from '~/components/tabBadge/useIsOnboardingTabBadgeVisible';
import { SpendingIntro } from '~/images/spending/SpendingIntro';
import { dismiss } from '~/state/dismissibles/dismiss';
import { OnboardingNewTabIntroScreenCover } from './OnboardingNewTabIntroScreenCover';
import { useOnboardingModalEventTracking } from './useOnboardingModalEventTracking';

/**
 * The key must match the one passed to the visibility hook, or closing would dismiss something
 * else.
 */
const close = () => dismiss('onboardingTabBadgeSpending');

export function OnboardingIntroAlert() {
  const { isVisible, viewer } = useIsOnboardingTabBadgeVisible('onboardingTabBadgeSpending');
  const trackDismissed = useOnboardingModalEventTracking({
    isModalVisible: isVisible,
    source: 'spending',
  });
  // Comes after the hooks, so the tracking hook also runs while the cover is hidden and is told
  // so.
  if (!isVisible) return null;
  return (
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
  );
}
