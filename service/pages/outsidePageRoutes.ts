import type { Route } from '../service.ts';
import { hostedPage } from './hostedPage.ts';

/**
 * Pages of the company's website to which the app links, with their titles. This service shows a
 * note in place of each page, because the website is not part of this sample.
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
