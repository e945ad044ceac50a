import { useQuery } from '~/graphql/useQuery';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useIsIdle } from '~/utilities/react/useIsIdle';
import { OnboardingTabBadgeWrapperDocument } from './OnboardingTabBadgeWrapper.generated';

export type TabBadgeKey = 'onboardingTabBadgeRecurring' | 'onboardingTabBadgeSpending';

/** Controls the badge "1" on a tab, which new users see until they open the tab. */
export function useIsOnboardingTabBadgeVisible(key: TabBadgeKey) {
  const isVisible = !useDismissedValue(key);
  const isIdle = useIsIdle();
  const [{ data }] = useQuery({
    query: OnboardingTabBadgeWrapperDocument,
    pause: !isVisible || !isIdle,
  });
  return { isVisible, viewer: data?.viewer ?? null };
}
