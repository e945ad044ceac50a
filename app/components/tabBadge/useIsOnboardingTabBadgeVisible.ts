import { useQuery } from '~/graphql/useQuery';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useIsIdle } from '~/utilities/react/useIsIdle';
import { OnboardingTabBadgeWrapperDocument } from './OnboardingTabBadgeWrapper.generated';

export type TabBadgeKey = 'onboardingTabBadgeRecurring' | 'onboardingTabBadgeSpending';

/** The "1" that leads a new user to a tab until it has been opened. */
export function useIsOnboardingTabBadgeVisible(key: TabBadgeKey) {
  const isVisible = !useDismissedValue(key);
  const isIdle = useIsIdle();
  const [{ data }] = useQuery({
    query: OnboardingTabBadgeWrapperDocument,
    pause: !isVisible || !isIdle,
  });
  return { isVisible, viewer: data?.viewer ?? null };
}
