import { useRef, useState } from 'react';
import type { AnalyticsProperties } from '~/analytics/AnalyticsProperties';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { maybePromptForReviewClick } from '~/state/slices/nativeReview/maybePromptForReviewClick';
import { logger } from '~/utilities/logger/logger';

interface Report {
  event: string;
  properties?: AnalyticsProperties;
  toast: string;
}

interface Options {
  save: () => Promise<unknown>;
  success: Report;
  failure: Report;
  asksForReview?: boolean;
  onRequestClose: () => void;
}

/**
 * Returns the analytics events and messages for a change to earnings, bills or "Everything Else".
 */
export const reportPlanUpdate = (metaCategory: string) => ({
  asksForReview: true,
  success: {
    event: 'Budget Plan Updated Toast',
    properties: { metaCategory },
    toast: 'Successfully updated  budget.',
  },
  failure: {
    event: 'Budget Plan Failed to Update',
    properties: { metaCategory },
    toast: "Something went wrong, and your  budget wasn't updated.",
  },
});

/**
 * Saves the edited amount, closes the sheet and shows whether saving worked. Saves only once, even
 * if the user presses the Save button twice.
 */
export function useHandleSave({ save, success, failure, asksForReview, onRequestClose }: Options) {
  const [isSaving, setIsSaving] = useState(false);
  const hasBegun = useRef(false);

  const attempt = async (): Promise<void> => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    setIsSaving(true);
    try {
      await save();
    } catch {
      trackEvent(failure.event, { is_error: true, ...failure.properties });
      Toast.show({ variant: 'warning', description: failure.toast });
      onRequestClose();
      return;
    }
    // The amount is already saved, so a failed review prompt must not look like a failed save.
    if (asksForReview) {
      await maybePromptForReviewClick({ placement: 'budget_amount_set' }).catch((error: unknown) =>
        logger.warn('Could not ask for a review', { error }),
      );
    }
    onRequestClose();
    trackEvent(success.event, success.properties);
    Toast.show({ variant: 'success', description: success.toast });
  };

  return { isSaving, handleSave: () => void attempt() };
}
