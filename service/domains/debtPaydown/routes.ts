/*
 * Serves a feedback form and stores the answers. The screen name travels from the address through
 * a hidden field into the stored row, and a rejected answer leads back to the same form.
 */
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Route } from '../../service.ts';

const PATH = '/www/pay-down-survey';

/**
 * Missing or non-text values become empty, and long text is cut to 254 characters.
 */
const textOf = (value: unknown): string =>
  typeof value === 'string' ? value.trim().slice(0, 254) : '';

const question = (screenname: string, error: string | null = null) =>
  hostedPage({
    title: 'Tell us about your pay down plan',
    text: 'What doesn’t look right, or what would make it better?',
    error,
    status: error ? 400 : 200,
    form: {
      action: PATH,
      hidden: { screenname },
      fields: [{ name: 'message', label: 'Your feedback', type: 'text', autocomplete: 'off' }],
      button: 'Send',
    },
  });

// The app adds the user’s id to the page’s address as `uid`. It is not stored with the feedback,
// because anybody can change the address.
const routes: Route[] = [
  {
    method: 'GET',
    path: PATH,
    handler: ({ query }) => question(textOf(query.get('screenname'))),
  },
  {
    method: 'POST',
    path: PATH,
    handler({ fields, service: { db } }) {
      const [screen, message] = [textOf(fields['screenname']), textOf(fields['message'])];
      // A message of only spaces is empty after trimming, so it is not stored and the form returns
      // with status 400.
      if (!message) return question(screen, 'Please write a few words.');
      db.prepare('INSERT INTO debt_paydown_survey_answers VALUES (?, ?)').run(screen, message);
      return hostedPage({
        title: 'Thank you',
        text: 'Your feedback has arrived. You can go back to the app.',
      });
    },
  },
];

export default routes;
