import { URLS } from '~/config/URLS';

export const VELMOR_LOANS_INTRO = {
  CTA_LABEL: 'View my rate',
  DISCLOSURE_TEXT:
    'All personal loans are made by Cross River Bank, a New Jersey state chartered commercial bank, Member FDIC, Equal Housing Lender. This is not a deposit product.',
  NOTICE_AT_COLLECTION: {
    LABEL: 'Notice at Collection',
    get URI() {
      return URLS.VELMOR_ACCOUNT_PRIVACY_POLICY;
    },
    // Opens the policy at the section about collected information. The URL then ends with
    // `#/privacy-policy#information-we-collect`.
    INJECTED_JS: `if (!location.href.endsWith('#information-we-collect'))
      location.replace(location.href + '#information-we-collect');
      true;`,
  },
};
