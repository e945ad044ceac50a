import type { Route } from '../service.ts';
import { hostedPage } from './hostedPage.ts';

/**
 * Titles of pages on the company's web site, to which the app links. This service only shows their
 * titles.
 */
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
      text: 'This page is on the company’s website, which isn’t part of this sample.',
    }),
}));

export default routes;
