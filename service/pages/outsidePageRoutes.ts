import type { Route } from '../service.ts';
import { hostedPage } from './hostedPage.ts';

/** The maker's web pages that the app links to. They are not here; these say what they would be. */
const PAGES: Record<string, string> = {
  terms: 'Terms of Service',
  'vehicle-value': 'What is my vehicle worth?',
  privacy: 'Privacy Policy',
  'help/en/collections/spending-and-income-data': 'Spending and income data',
  'velmor-account/terms': 'Velmor Account Terms of Use',
};

const routes: Route[] = Object.entries(PAGES).map(([path, title]) => ({
  method: 'GET',
  path: `/www/${path}`,
  handler: () =>
    hostedPage({
      title,
      text: 'This page belongs to the maker’s web site, which the local service doesn’t copy.',
    }),
}));

export default routes;
