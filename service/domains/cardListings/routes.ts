import { partnerPage, PARTNERS_PATH } from '../../pages/partnerPage.ts';
import type { Route } from '../../service.ts';
import { lookUp } from '../../support/lookUp.ts';

/**
 * Titles of a partner company's lists of credit cards. The key is the `lid` in the links of the
 * credit card quiz.
 */
export const LISTINGS: Record<string, string> = {
  7064: 'Cards for building credit',
  7065: 'Cash back cards for fair or good credit',
  7066: 'Balance transfer cards for fair or good credit',
  7067: 'Travel cards for fair or good credit',
  7068: 'Cash back cards for excellent credit',
  7069: 'Balance transfer cards for excellent credit',
  7070: 'Travel cards for excellent credit',
};

export default [
  {
    method: 'GET',
    path: `${PARTNERS_PATH}/cards/t`,
    handler({ query }) {
      const title = lookUp(LISTINGS, query.get('lid') ?? '');
      return partnerPage(
        title
          ? { title, text: 'Here the partner would list the cards of this kind.' }
          : { status: 404, title: 'We couldn’t find this list of cards' },
      );
    },
  },
] satisfies Route[];
