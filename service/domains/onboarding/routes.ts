import { hostedPage } from '../../pages/hostedPage.ts';
import type { Route } from '../../service.ts';

const partnerBankPage = () =>
  hostedPage({
    brand: 'Sample page: nothing is offered or applied for',
    title: 'Open a checking account',
    text: 'This page stands in for a partner bank, where you would open an account that can be linked.',
  });

export default [
  { method: 'GET', path: '/www/partner-bank', handler: partnerBankPage },
] satisfies Route[];
