import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';

/** Tracks when a tab shows its introduction. Returns a function that tracks its dismissal. */
export function useOnboardingModalEventTracking(modal: {
  isModalVisible: boolean;
  source: string;
}) {
  const { isModalVisible, source } = modal;
  useEffect(() => {
    if (isModalVisible) trackEvent('New User Modal', { source, interaction: 'viewed' });
  }, [isModalVisible, source]);
  return () => trackEvent('New User Modal', { source, interaction: 'dismissed' });
}
