/*
 * Runs the intro as a sequence of phases: a first text is held, the badge turns, a second text is
 * held, the steps expand, and the intro is completed. Timers drive all changes except the turn,
 * which ends when the header reports its badge transition. The phase selects the header's texts
 * and level, and a shared value drives the visibility of the body. When the intro is not enabled,
 * the phase starts at completed and the body is visible.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useJourneyCardRevealBodyExpandMotion } from './motion';

type Phase =
  | 'getting_started'
  | 'animating_to_cost_cutting_intro'
  | 'cost_cutting_intro'
  | 'expanding_steps'
  | 'completed';

export interface RevealOptions {
  enabled: boolean;
  fetching: boolean;
  levelOrderLength: number;
  reducedMotion: boolean;
  onExpandAnimationComplete?: (() => void) | undefined;
  onRevealLayoutAnchoringChange?: ((anchoring: 'top') => void) | undefined;
}

/**
 * How long each of the two texts stays, in ms.
 */
const HOLD_MS = 2000;

const COST_CUTTING = [
  'Cost Cutting',
  'Take the next step of your journey with these cost savings.',
];
/**
 * Phases without an entry have no override, so the header shows its regular content.
 */
const SCRIPT: Partial<Record<Phase, string[]>> = {
  getting_started: ['Getting started', 'Great job on starting your financial journey!'],
  animating_to_cost_cutting_intro: COST_CUTTING,
  cost_cutting_intro: COST_CUTTING,
};

/**
 * Controls the animation that plays when the user first sees the journey. The animation shows the
 * completed level, turns to the next one, and then expands the steps of that level.
 */
export function useJourneyCardRevealIntro(options: RevealOptions) {
  const { enabled, fetching, levelOrderLength, reducedMotion } = options;
  const expansion = useJourneyCardRevealBodyExpandMotion();
  const revealContentVisible = useSharedValue(enabled ? 0 : 1);
  const startTime = useRef(0);

  const firstPhase: Phase = enabled ? 'getting_started' : 'completed';
  const [phase, setPhase] = useState<Phase>(firstPhase);
  const [wasEnabled, setWasEnabled] = useState(enabled);
  const isTurning = phase === 'animating_to_cost_cutting_intro';
  // Setting state during render makes React render again at once, so no frame shows the old phase
  // after `enabled` changes.
  if (wasEnabled !== enabled) {
    setWasEnabled(enabled);
    setPhase(firstPhase);
  } else if (isTurning && (reducedMotion || levelOrderLength === 0)) {
    // This phase otherwise ends only when the header reports the end of the badge transition. With
    // reduced motion or no levels it is passed over at once.
    setPhase('cost_cutting_intro');
  }

  // Must stay above the next effect. Effects run in order, and the next one computes the remaining
  // hold from the start time set here.
  useEffect(() => {
    startTime.current = Date.now();
    revealContentVisible.set(enabled ? 0 : 1);
  }, [enabled, revealContentVisible]);

  useEffect(() => {
    if (phase !== 'getting_started' || fetching) return undefined;
    // Time spent fetching counts towards the hold. If the fetch took 1500 ms, 500 ms remain; after
    // 3000 ms the phase changes without further delay.
    const rest = Math.max(0, startTime.current + HOLD_MS - Date.now());
    const timer = setTimeout(() => setPhase('animating_to_cost_cutting_intro'), rest);
    return () => clearTimeout(timer);
  }, [phase, fetching]);

  // As an effect event it reads the current options and motion when the timer fires, so changes to
  // them do not restart the timer. The phase change makes the effect below schedule `finish`.
  const expand = useEffectEvent(() => {
    setPhase('expanding_steps');
    options.onRevealLayoutAnchoringChange?.('top');
    revealContentVisible.set(reducedMotion ? 1 : withTiming(1, expansion));
  });
  const finish = useEffectEvent(() => {
    setPhase('completed');
    options.onExpandAnimationComplete?.();
  });
  // Matches the time the expansion takes, so that `finish` runs when the body is fully visible.
  const expansionMs = reducedMotion ? 0 : expansion.duration;
  useEffect(() => {
    if (phase !== 'cost_cutting_intro' && phase !== 'expanding_steps') return undefined;
    const timer =
      phase === 'cost_cutting_intro'
        ? setTimeout(expand, HOLD_MS)
        : setTimeout(finish, expansionMs);
    // Clears the pending timer on a phase change or unmount, so a timer of an old phase cannot
    // move the new one.
    return () => clearTimeout(timer);
  }, [phase, expansionMs]);

  const script = SCRIPT[phase];
  const hasTurned = phase === 'cost_cutting_intro';
  // The badge token goes from 0 to 1 when the turn starts and stays there during the second text.
  // The level only changes once the turn is over. Steps accept input after the last phase, not
  // while they expand.
  return {
    revealContentVisible,
    phase,
    useScriptedHeader: script !== undefined,
    revealTitleOverride: script?.[0] ?? null,
    revealDescriptionOverride: script?.[1] ?? null,
    revealHeaderCarouselLevel: script && (hasTurned ? 'cut_waste' : 'getting_started'),
    revealBadgeTokenForHeader: (isTurning || hasTurned) && levelOrderLength > 0 ? 1 : 0,
    onRevealBadgeTransitionComplete: script && (() => isTurning && setPhase('cost_cutting_intro')),
    revealStepsInteractive: phase === 'completed',
  };
}
