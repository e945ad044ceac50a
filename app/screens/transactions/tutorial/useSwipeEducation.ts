/*
 * Moves the swipe tutorial from `idle` to `showSwipeRow`, then `showCategoryTap`, and back to
 * `idle`. Both delayed steps share one timer ref, so a forced dismissal or unmounting cancels
 * whichever is pending. The end is stored as a dismissed hint, which keeps the tutorial from
 * starting again.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import type { TooltipExpProps } from '~/components/transactions/row/TooltipExpProps';

const STEP_DELAY_MS = 500;

const TEXTS = {
  showSwipeRow: {
    tooltipText: 'Swipe to edit your transaction details. ',
    dismissableText: 'Got it!',
  },
  showCategoryTap: {
    tooltipText: 'Tap an icon to change the category. ',
    dismissableText: 'OK!',
  },
};

/**
 * Explains once how to edit a transaction in the list: by swiping its row, and by pressing its
 * icon.
 */
export function useSwipeEducation(): TooltipExpProps & { showEducation: boolean } {
  const isDone = useDismissedValue('swipeEditTooltip');
  const [tooltipStep, setTooltipStep] = useState<TooltipExpProps['tooltipStep']>('idle');
  // Allows one start per mount: if the dismissed hints are reset while the list is open, the
  // tutorial does not restart until the next mount.
  const hasStarted = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  useEffect(() => {
    if (isDone || hasStarted.current) return;
    hasStarted.current = true;
    timer.current = setTimeout(() => {
      setTooltipStep('showSwipeRow');
      trackEvent('Swipe Education Tooltip Shown');
    }, STEP_DELAY_MS);
  }, [isDone]);

  const forceDismissTooltip = useCallback(() => {
    // Otherwise a pending step would show its tip after the dismissal.
    clearTimeout(timer.current);
    dismiss('swipeEditTooltip');
    trackEvent('Swipe Education Dismissed');
    setTooltipStep('idle');
    return true;
  }, []);

  const advance = useCallback(() => {
    trackEvent('Swipe Education Advanced to Category Tap');
    // The step stays `showSwipeRow` during this delay, so the row has to hide its own tip.
    timer.current = setTimeout(() => setTooltipStep('showCategoryTap'), STEP_DELAY_MS);
    return true;
  }, []);

  return useMemo(() => {
    // While idle, the category texts are returned too, but `showTooltip` is false.
    const isFirst = tooltipStep === 'showSwipeRow';
    return {
      tooltipStep,
      showTooltip: tooltipStep !== 'idle',
      showEducation: !isDone,
      ...TEXTS[isFirst ? 'showSwipeRow' : 'showCategoryTap'],
      onDismissTooltip: isFirst ? advance : forceDismissTooltip,
      forceDismissTooltip,
    };
  }, [tooltipStep, isDone, advance, forceDismissTooltip]);
}
