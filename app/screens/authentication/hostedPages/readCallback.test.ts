/*
 * Checks how callback URLs are read and how names are prepared for the sign-up page. Each URL is
 * compared with the same redirect address.
 */
import { escapeName } from './escapeName';
import { readCallback } from './readCallback';

const REDIRECT = 'https://sso.test/callback';

// Null means that the sign-in continues, and `error: null` that it succeeded. A description ends
// at the first character outside the pattern, so `User%20cancelled` gives `User`. An empty
// `error=` still counts as a failure.
test.each([
  ['https://sso.test/sign-in?request=1', null],
  ['http://plain.test/page', null],
  [`${REDIRECT}?code=abc&state=xyz`, { error: null }],
  [
    `${REDIRECT}?error=access_denied&error_description=User-cancelled`,
    {
      error: expect.objectContaining({
        message: 'OAuth callback error code access_denied',
        errorDescription: 'User-cancelled',
      }),
    },
  ],
  [
    `${REDIRECT}?error=access_denied&error_description=User%20cancelled`,
    { error: expect.objectContaining({ errorDescription: 'User' }) },
  ],
  [
    `${REDIRECT}?error=&state=xyz`,
    {
      error: expect.objectContaining({
        message: 'OAuth callback error code ',
        errorDescription: 'N/A',
      }),
    },
  ],
])(
  'from the URL %s, the app can tell whether the sign-in has finished or failed',
  (url, outcome) => {
    expect(readCallback(url, REDIRECT)).toEqual(outcome);
  },
);

test('both kinds of apostrophes are removed from names', () => {
  expect([escapeName('O’Neil'), escapeName("D'Angelo"), escapeName(undefined)]).toEqual([
    'ONeil',
    'DAngelo',
    undefined,
  ]);
});
