/*
 * Serves a page that stands in for opening an account at a partner bank, and labels it as a
 * sample.
 */
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Route } from '../../service.ts';

const partnerBankPage = () =>
  hostedPage({
    brand: 'Sample page: not a real offer or application',
    title: 'Open a checking account',
    text: 'This page stands in for a partner bank, where you would open an account that can be linked.',
  });

export default [
  { method: 'GET', path: '/www/partner-bank', handler: partnerBankPage },
] satisfies Route[];
