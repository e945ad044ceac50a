/*
 * Builds the addresses of the web pages that the app opens outside itself. Reading a property
 * calls `getWwwUrl`, which takes the `wwwUrl` address for the current environment from `getConfig`
 * and puts the path behind it. Nothing is cached, so a read after `switchEnvironments` gives the
 * new host, while a value that was copied into a constant keeps the old one. `getConfig` removes
 * slashes from the end of the host and `getWwwUrl` adds one, so the paths here must not start with
 * a slash.
 */
import { getWwwUrl } from './getWwwUrl';

/** Pages outside the app. Each one is a getter, because its host changes with the environment. */
export const URLS = {
  get TERMS_OF_SERVICE() {
    return getWwwUrl('terms');
  },
  get TERMS_OF_SERVICE_BILL_NEGOTIATION() {
    return getWwwUrl('negotiate-bills/terms');
  },
  get GOODBILL_AFFILIATE_LINK() {
    return getWwwUrl('negotiate-bills/medical');
  },
  get TERMS_OF_SERVICE_SAVINGS_PLANS() {
    return getWwwUrl('savings/terms');
  },
  get TERMS_OF_SERVICE_FINANCIAL_GOALS_BONUSES() {
    return getWwwUrl('savings/bonus-terms');
  },
  get FINANCIAL_GOAL_BONUSES_FAQ() {
    return getWwwUrl('savings/bonuses');
  },
  get VELMOR_MONEY_FINANCIAL_GOALS_WITHDRAWAL_TIMING() {
    return getWwwUrl('savings/withdrawal-timing');
  },
  get HYSA_DISCLOSURES() {
    return getWwwUrl('savings/high-yield-disclosures');
  },
  get DEBT_PAYDOWN_SURVEY() {
    return getWwwUrl('pay-down-survey');
  },
  get PARTNER_BANK_OFFER() {
    return getWwwUrl('partner-bank');
  },
  get CHALLENGES_CHALLENGE_ACCEPTED() {
    return getWwwUrl('badges/challenge-accepted');
  },
  get CHALLENGES_FINANCIAL_PULSE() {
    return getWwwUrl('badges/financial-pulse');
  },
  get CHALLENGES_WEEKLY_SNAPSHOT() {
    return getWwwUrl('badges/weekly-snapshot');
  },
  get CHALLENGES_BAD_HABIT_BREAKER() {
    return getWwwUrl('badges/bad-habit-breaker');
  },
  get VELMOR_MONEY_SHARE_WITH_FRIEND() {
    return getWwwUrl('share');
  },
  // The slash at the end stays in the result, so text can be appended directly. Without it, the
  // text would run into `refer`.
  get VELMOR_MONEY_REFERRAL_UNIQUE() {
    return getWwwUrl('refer/');
  },
  get NOT_FOUND() {
    return getWwwUrl('404');
  },
  get VEHICLE_VALUE() {
    return getWwwUrl('vehicle-value');
  },
  get HELP() {
    return getWwwUrl('help');
  },
  get HELP_WHY_CANT_VELMOR_MONEY_CANCEL() {
    return getWwwUrl('help/en/articles/1031');
  },
  get CCPA() {
    return getWwwUrl('do-not-sell');
  },
  get CREDIT_MONITORING_TERMS() {
    return getWwwUrl('credit-monitoring-terms');
  },
  get PRIVACY() {
    return getWwwUrl('privacy');
  },
  get VELMOR_ACCOUNT_TERMS_OF_USE() {
    return getWwwUrl('velmor-account/terms');
  },
  // The part after `#` is a fragment, which a browser does not send to the server. The page at
  // `velmor-account/` has to interpret it, and a query appended to this address would become part
  // of the fragment.
  get VELMOR_ACCOUNT_PRIVACY_POLICY() {
    return getWwwUrl('velmor-account/#/privacy-policy');
  },
  get VELMOR_ACCOUNT_CHANGE_USERNAME() {
    return getWwwUrl('velmor-account/#/change-username');
  },
  get VELMOR_MONEY_TERMS_OFFERS_AND_THIRD_PARTY_LINKS() {
    return getWwwUrl('partners/terms');
  },
  get SAVVY_OFFER_URL() {
    return getWwwUrl('partners/car-insurance');
  },
  // Has the same path as `SAVVY_OFFER_URL`, so a change of the page must be made in both.
  get SAVVY_WEBVIEW_URL() {
    return getWwwUrl('partners/car-insurance');
  },
  get TRELLIS_LINK_PANE() {
    return getWwwUrl('partners/car-insurance/link');
  },
  get INSURIFY_WEBVIEW() {
    return getWwwUrl('partners/insurance-quotes');
  },
  get ARBOR_WEBVIEW_BASE_URL() {
    return getWwwUrl('partners/energy');
  },
  get VELMOR_MORTGAGE_WEB_APP() {
    return getWwwUrl('partners/mortgage/');
  },
  get CURRENT_WEBSITE() {
    return getWwwUrl('partners/checking');
  },
  get CARD_AFFILIATE_HOST() {
    return getWwwUrl('partners/cards');
  },
  get VELMOR_LOANS_APPLICATION() {
    return getWwwUrl('partners/loans/apply');
  },
  get VELMOR_LOANS_UPGRADE_LOGIN() {
    return getWwwUrl('partners/loans/sign-in');
  },
  get VELMOR_LOANS_TERMS_OF_SERVICE() {
    return getWwwUrl('partners/loans/terms');
  },
  get VELMOR_LOANS_ECONSENT() {
    return getWwwUrl('partners/loans/documents/econsent.pdf');
  },
  get VELMOR_LOANS_TERMS_OF_USE() {
    return getWwwUrl('partners/loans/documents/terms-of-use.pdf');
  },
  get VELMOR_LOANS_CREDIT_PULL_AUTHORIZATION() {
    return getWwwUrl('partners/loans/documents/credit-pull-authorization.pdf');
  },
  get VELMOR_LOANS_PRIVACY_NOTICE() {
    return getWwwUrl('partners/loans/documents/privacy-notice.pdf');
  },
  get VELMOR_LOANS_BANK_PRIVACY_NOTICE() {
    return getWwwUrl('partners/loans/documents/bank-privacy-notice.pdf');
  },
  get VELMOR_LOANS_CALIFORNIA_FINANCIAL_PRIVACY_NOTICE() {
    return getWwwUrl('partners/loans/documents/california-financial-privacy-notice.pdf');
  },
};
