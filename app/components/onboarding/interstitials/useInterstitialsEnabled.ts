/*
 * Decides whether and how an interstitial is shown, from an experiment override, the animation
 * setting, reduced motion and the device class. The disable flag beats them all, but the hooks
 * still run first, so their order stays the same.
 */
import { useReducedMotion } from '~/component-library';
import { DISABLE_INTERSTITIALS } from '~/config/flags';
import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import { getAnimationType, type InterstitialKey } from '~/models/onboarding/getAnimationType';
import { getDeviceClass } from '~/platform/deviceInfo/getDeviceClass';
import { useRiveAnimationsEnabled } from './useRiveAnimationsEnabled';

const OVERRIDE = 'onboarding-interstitials-override';

export function useInterstitialsEnabled(name?: InterstitialKey) {
  // A slug of `onboarding-interstitials-override_static` becomes `static`.
  const conditions = {
    name,
    override: useDeviceCohortSlug(OVERRIDE)?.replace(`${OVERRIDE}_`, '') ?? null,
    canAnimate: useRiveAnimationsEnabled(),
    isReducedMotion: useReducedMotion(),
    isHighEnd: getDeviceClass() === 'high',
  };
  const animationType = DISABLE_INTERSTITIALS ? 'none' : getAnimationType(conditions);
  return { enabled: animationType !== 'none', animationType };
}
