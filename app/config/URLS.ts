import { getWwwUrl } from './getWwwUrl';

/** Pages outside the app. Read when used: their host changes with the environment. */
export const URLS = {
  get TERMS_OF_SERVICE() {
    return getWwwUrl('terms');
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
