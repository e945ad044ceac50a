/*
 * Maps each key to what the host renders for it: either a component that plays itself, or slides
 * with a total time and a component for the still form. The host tells the two apart by the
 * presence of `component`.
 */
import type { ComponentType } from 'react';
import type { InterstitialKey } from '~/models/onboarding/getAnimationType';
import { CancelFeedback } from './CancelFeedback';
import { FeatureHighlight } from './FeatureHighlight';
import { EXPLAINER_SLIDES, FLAExplainer, type Slide } from './slides';
import type { InterstitialProps } from './usePlayHandle';
import { WelcomeAnimated } from './WelcomeAnimated';

type Entry =
  | { component: ComponentType<InterstitialProps> }
  | {
      rive: Slide[];
      /**
       * The time for all slides together, in ms. Its presence also makes the host show the "Tap to
       * skip" text.
       */
      duration: number;
      reducedMotionComponent: ComponentType<{ onContinue: () => void }>;
    };

export const Interstitials: Record<InterstitialKey, Entry> = {
  'FLA-explainer': {
    rive: EXPLAINER_SLIDES,
    duration: 21_000,
    reducedMotionComponent: FLAExplainer,
  },
  'welcome-logo': { component: WelcomeAnimated },
  'feature-highlight': { component: FeatureHighlight },
  feedback: { component: CancelFeedback },
};
