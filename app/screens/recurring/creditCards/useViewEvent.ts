/*
 * Tracks a view event on mount, and again if `step` changes.
 */
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';

export const useViewEvent = (step: string): void =>
  useEffect(() => trackEvent(`Credit Cards Enrollment Flow ${step} Screen Viewed`), [step]);
