export type InterstitialKey = 'FLA-explainer' | 'welcome-logo' | 'feature-highlight' | 'feedback';
export type AnimationType = 'none' | 'static' | 'motion';

export interface Conditions {
  name: InterstitialKey | undefined;
  /** The user’s variant in the experiment that overrides the animation. Null until it is known. */
  override: string | null;
  /**
   * False if devices from this phone’s manufacturer render animations badly. Undefined until the
   * service has responded.
   */
  canAnimate: boolean | undefined;
  isReducedMotion: boolean;
  isHighEnd: boolean;
}

export function getAnimationType(conditions: Conditions): AnimationType {
  const { name, override, canAnimate, isReducedMotion, isHighEnd } = conditions;
  if (canAnimate === undefined || !override || override === 'disabled') return 'none';
  if (override !== 'off') return override === 'static' ? 'static' : 'motion';
  if (name !== 'feedback' && !isHighEnd) return 'none';
  return isReducedMotion || !canAnimate ? 'static' : 'motion';
}
