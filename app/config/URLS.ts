import { getWwwUrl } from './getWwwUrl';

/** Pages outside the app. Read when used: their host changes with the environment. */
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
  get HELP() {
    return getWwwUrl('help');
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
  get VELMOR_ACCOUNT_PRIVACY_POLICY() {
    return getWwwUrl('velmor-account/#/privacy-policy');
  },
  get VELMOR_ACCOUNT_CHANGE_USERNAME() {
    return getWwwUrl('velmor-account/#/change-username');
  },
};
