/*
 * Checks that `redact` masks secrets, whether a key or a pattern in the text reveals them, and
 * leaves the values beside them unchanged.
 */
import { redact } from './redact';

const MASK = '(redacted)';

it.each([
  [
    { authToken: 'abc', route: 'Home' },
    { authToken: MASK, route: 'Home' },
  ],
  [{ code: '482913' }, { code: MASK }],
  [{ code: 'SplxlOBeZQQYbYS6WxSbIA' }, { code: MASK }],
  [
    { code: 'VALIDATION_FAILED', statusCode: 500 },
    { code: 'VALIDATION_FAILED', statusCode: 500 },
  ],
  [
    { user: { email: 'a@b.co', isEmailVerified: true } },
    { user: { email: MASK, isEmailVerified: true } },
  ],
  [
    { url: 'velmormoney://auth-callback?code=a1b2&next=/home#access_token=x' },
    { url: `velmormoney://auth-callback?code=${MASK}&next=/home#access_token=${MASK}` },
  ],
  [{ text: 'No account for ada@velmor.test, sorry' }, { text: `No account for ${MASK}, sorry` }],
  [{ list: [{ password: 'x' }] }, { list: [{ password: MASK }] }],
])('`redact` removes only the secrets from %j', (record, expected) => {
  expect(redact(record)).toEqual(expected);
});

// Without a check for enclosing objects, the record would be copied without end. The long text has
// no `@`, so the search for mail addresses fails at each of its 200,000 letters and must give up
// quickly.
it('`redact` accepts a record that contains itself and a very long text', () => {
  const record: Record<string, unknown> = { text: 'a'.repeat(200_000) };
  record.self = record;
  expect(redact(record).self).toBe('(circular)');
});
