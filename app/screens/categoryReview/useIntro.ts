import { useEffect, useState } from 'react';
import { useIsScreenReaderEnabled } from '~/component-library';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';

/** Shows the intro only on the first visit, even if the user leaves before reading it. */
export function useIntro() {
  const [wasSeenBefore] = useState(useDismissedValue('reviewedCategoriesIntro'));
  const [isDismissed, setIsDismissed] = useState(false);
  const hasScreenReader = useIsScreenReaderEnabled();
  useEffect(() => dismiss('reviewedCategoriesIntro'), []);
  return {
    showIntroScreen: !wasSeenBefore && !isDismissed && !hasScreenReader,
    showIntroAnimation: isDismissed,
    dismissIntro: () => setIsDismissed(true),
  };
}
