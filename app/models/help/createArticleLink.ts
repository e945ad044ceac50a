import { getWwwUrl } from '~/config/getWwwUrl';

/**
 * The addresses of the help centers. They are getters, because the host changes when a tester
 * switches the environment.
 */
export const BASE_URLS = {
  get VELMOR_MONEY() {
    return getWwwUrl('help');
  },
  get VELMOR_CARD() {
    return getWwwUrl('card-help');
  },
};

export const INTERCOM_VELMOR_CARD_IDS = {
  MERCHANT_CONTROLS: '1017',
  PAYMENT_OPTIONS: '1018',
  SMART_PAY: '1019',
  SUSPENDED_ACCOUNT: '1020',
  UPDATE_ACCOUNT_PERMISSIONS: '1021',
};

export function createArticleLink(id: string): string {
  const isAboutCard = Object.values(INTERCOM_VELMOR_CARD_IDS).includes(id);
  return `${isAboutCard ? BASE_URLS.VELMOR_CARD : BASE_URLS.VELMOR_MONEY}/en/articles/${id}`;
}
