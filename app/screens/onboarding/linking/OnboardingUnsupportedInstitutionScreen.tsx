/*
 * Supplies the wording and analytics names for a bank that can't be connected, and passes the
 * navigation callbacks on to the shared offers screen.
 */
import {
  AccountLinkFailureAffiliates,
  type AffiliateActions,
} from './AccountLinkFailureAffiliates';

export const OnboardingUnsupportedInstitutionScreen = (actions: AffiliateActions) => (
  <AccountLinkFailureAffiliates
    {...actions}
    title="Check out these money-saving options"
    description="Even though Plaid can’t connect to your bank, we can still help you save money!"
    eventPrefix="Onboarding Unsupported Institution"
    eventProperty="cta"
  />
);
