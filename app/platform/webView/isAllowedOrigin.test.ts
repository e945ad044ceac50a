/*
 * Checks that an entry must match from the start of the address and that its dots are literal, so
 * `helpxvelmor.test` doesn't pass for `help.velmor.test`.
 */
import { isAllowedOrigin } from './isAllowedOrigin';

it.each([
  ['https://velmor.test/a', ['https://*'], true],
  ['http://velmor.test', ['https://*'], false],
  ['about:blank', ['https://*', 'about:blank'], true],
  ['javascript:alert(1)//https://x', ['https://*'], false],
  ['https://helpxvelmor.test/', ['https://help.velmor.test/*'], false],
])('the check of %s against the allowed addresses %j returns %s', (url, whitelist, isAllowed) => {
  expect(isAllowedOrigin(url, whitelist)).toBe(isAllowed);
});
