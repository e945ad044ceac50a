import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';

/** Reports that the introduction shows, and answers with the report that it was dismissed. */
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
