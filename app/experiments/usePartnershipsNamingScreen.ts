import { useAbTest } from './useAbTest';

const WORDS: Partial<Record<string, string>> = {
  'partnerships-screen-naming_perks': 'Perks',
  'partnerships-screen-naming_deals': 'Deals',
};

/** What the partners' offers are called for this user. */
export const usePartnershipsNamingScreen = (): string =>
  WORDS[useAbTest('partnershipsScreenNaming')] ?? 'Offers';
