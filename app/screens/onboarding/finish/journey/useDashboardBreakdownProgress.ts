/*
 * Keeps the position in the explained example dashboard and derives the current text and the zoom
 * state from it. The steps are fixed data, and moving between them is left to the caller.
 */
import { useState } from 'react';
import { finishUserJourneyOnboarding } from './finishUserJourneyOnboarding';

/** `offset` is how far the example dashboard is scrolled, in px. */
const steps = [
  { title: "Here's an example of how this works", description: undefined, offset: 0 },
  {
    title: 'At the top are your financial highlights',
    description: 'You can swipe between them to get the full picture',
    offset: 0,
  },
  {
    title: 'Accounts let you see everything in one place',
    description: 'Securely link all of your accounts to get the full picture',
    offset: 150,
  },
  {
    title: 'The next step in your financial journey lives here',
    description: 'Come back to your dashboard at any time to take the next step',
    offset: 300,
  },
];

/**
 * This is an index, 3 for the four steps. Callers must not set a higher step, because the lookup
 * of `activeStep` has no fallback.
 */
export const LAST_DASHBOARD_BREAKDOWN_STEP = steps.length - 1;

export function useDashboardBreakdownProgress() {
  const [step, setStep] = useState(0);
  // Separate from `step`, because it changes on the first press, before the text has faded and
  // `step` becomes 1.
  const [tallMockupRevealed, setTallMockupRevealed] = useState(false);
  return {
    step,
    steps,
    tallMockupRevealed,
    setTallMockupRevealed,
    setStep,
    activeStep: steps[step]!,
    isZoomPreviewMode: step >= 1 || tallMockupRevealed,
    onSkip: () => void finishUserJourneyOnboarding(),
  };
}
