/*
 * Sends the analytics events of the journey card. A pressed step may start a funnel, and a level
 * that ends, completed or skipped, reports which of its steps were started. The hook binds the
 * card's entry point to the step tracking, while `trackLevelProgressed` needs no entry point and
 * is also called directly by the skip hook.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { STEP_KINDS } from './journeySteps';

const LEVEL_NAMES: Partial<Record<string, string>> = {
  cut_waste: 'Cut Waste',
  savings: 'Savings',
  spend_management: 'Spend Management',
  complete_journey: 'Complete Journey',
  finished: 'Finished',
};

function trackFunnelStartForStep(step: string, entryPoint: string | undefined): void {
  if (!entryPoint) return;
  const feature = STEP_KINDS[step]?.funnelFeature;
  if (feature) trackFunnelStart({ entryPoint, feature });
  if (step === 'partner_offers') trackEvent('Partnership Offer Entry Pressed', { entryPoint });
}

export function trackLevelProgressed(
  from: string,
  to: string | undefined,
  steps: readonly { step: string; status: string }[],
  outcome: 'completed' | 'skipped',
): void {
  const fromLevel = LEVEL_NAMES[from];
  // A level without a display name sends nothing; an unknown next level only leaves `toLevel`
  // undefined.
  if (!fromLevel) return;
  // On a completed level the step that was still current counts as started. With the statuses
  // completed, current and upcoming, a completed level reports two started steps, a skipped level
  // one.
  const isStarted = ({ status }: { status: string }) =>
    status === 'completed' || (outcome === 'completed' && status === 'current');
  trackEvent('Journey Level Progressed', {
    fromLevel,
    toLevel: LEVEL_NAMES[to ?? ''],
    outcome,
    stepsStarted: steps.filter(isStarted).map(({ step }) => step),
    stepsSkipped: steps.filter((step) => !isStarted(step)).map(({ step }) => step),
  });
}

export const useJourneyAnalytics = (entryPoint?: string) => ({
  trackFunnelStartForStep: (step: string) => trackFunnelStartForStep(step, entryPoint),
  trackLevelProgressed,
});
