/*
 * Returns a trigger that plays an interstitial the first time and otherwise goes straight on
 * through `options.on`. The viewed names must be loaded before the check, because the shared set
 * starts empty.
 */
import { use } from 'react';
import { useBusy } from '~/utilities/react/useBusy';
import { InterstitialContext, type InterstitialOptions } from './InterstitialContext';
import { useInterstitialsEnabled } from './useInterstitialsEnabled';
import {
  addViewedInterstitial,
  loadViewedInterstitials,
  viewedInterstitials,
} from './viewedInterstitials';

export function useInterstitial(options: InterstitialOptions): [trigger: () => Promise<void>] {
  const play = use(InterstitialContext);
  const { enabled, animationType } = useInterstitialsEnabled(options.rive);
  const [, run] = useBusy();

  async function trigger(): Promise<void> {
    const name = options.animationName ?? options.rive;
    if (enabled) await loadViewedInterstitials();
    if (!enabled || viewedInterstitials.has(name)) return options.on();
    // Not awaited, so that writing to storage does not delay the interstitial.
    void addViewedInterstitial(name);
    return play({ ...options, isStill: animationType === 'static' });
  }
  return [() => run(trigger)];
}
