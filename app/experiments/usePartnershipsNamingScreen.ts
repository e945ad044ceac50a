import { useAbTest } from './useAbTest';

const WORDS: Partial<Record<string, string>> = {
  'partnerships-screen-naming_perks': 'Perks',
  'partnerships-screen-naming_deals': 'Deals',
};

/** Returns the name that this user sees for the offers of partner companies. */
export const usePartnershipsNamingScreen = (): string =>
  WORDS[useAbTest('partnershipsScreenNaming')] ?? 'Offers';
