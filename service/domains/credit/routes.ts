/*
 * Defines the HTTP routes for credit: the download of data files, a log endpoint and the page with
 * the terms. Downloads go to `serveFile`, while the other two handlers answer directly without
 * reading or storing user data.
 */
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Route } from '../../service.ts';
import { serveFile } from './files.ts';

/**
 * Typed as `unknown[]` so that `includes` accepts a field of any type without a cast.
 */
const RANGES: unknown[] = ['Excellent', 'Good', 'Fair', 'Poor', 'Very Poor', 'Unknown'];

const routes: Route[] = [
  { method: 'GET', path: '/bureau/:token/:name', handler: serveFile },
  {
    method: 'POST',
    path: '/client-api/experian/logs',
    // Both the type and the range must be known; any other entry gets status 400. An accepted
    // entry is acknowledged but not saved.
    handler: ({ fields }) =>
      fields['type'] === 'creditRangeData' && RANGES.includes(fields['range'])
        ? { json: { status: 'ok' } }
        : { status: 400, json: { message: 'Unknown log entry' } },
  },
  {
    method: 'GET',
    path: '/www/credit-monitoring-terms',
    // The intervals in the text are written by hand. A change to `DAYS_BETWEEN_REPORTS` in the
    // report code must be repeated here.
    handler: () =>
      hostedPage({
        title: 'Credit Monitoring Terms',
        text: 'This is sample text. No real credit bureau is contacted.',
        sections: [
          {
            heading: 'What you allow',
            paragraphs: [
              'We may obtain your credit score each week and your credit report every 30 days, and show them to you. Looking at your own credit doesn’t change your score.',
            ],
          },
          {
            heading: 'Your identity',
            paragraphs: [
              'The last four digits of your Social Security number are used to find your file and are not kept. After three sets of wrong answers you have to wait 72 hours.',
            ],
          },
          {
            heading: 'Offers',
            paragraphs: [
              'Your score and the types of accounts you have determine which offers you see. Lenders may use a different score from the one shown here.',
            ],
          },
        ],
      }),
  },
];

export default routes;
