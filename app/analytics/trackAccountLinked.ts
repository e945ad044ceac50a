/*
 * Reports a successful account link, with the institution and the place in the app where the user
 * linked it.
 */
import { trackAccountLifecycleEvent } from './trackAccountLifecycleEvent';

export type LinkingPlacement = 'onboarding' | 'post-onboarding';

interface AccountLink {
  /**
   * Null is sent as null, so the property is present in the event even without a name.
   */
  institutionName: string | null;
  linkingPlacement: LinkingPlacement;
}

export const trackAccountLinked = ({ institutionName, linkingPlacement }: AccountLink): void =>
  trackAccountLifecycleEvent('Account Link Success', {
    institution_name: institutionName,
    linkingPlacement,
  });
