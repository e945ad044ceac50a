/*
 * Tells analytics whether a bank was linked during onboarding or after it.
 */
import type { LinkingPlacement } from '~/analytics/trackAccountLinked';

export const getLinkingPlacement = (institutionConnectPurpose: string): LinkingPlacement =>
  institutionConnectPurpose === 'onboarding_transactions' ? 'onboarding' : 'post-onboarding';
