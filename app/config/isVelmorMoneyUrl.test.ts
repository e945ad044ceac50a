/*
 * Covers upper case and a port, a host that merely starts alike, and a relative path.
 */
import { isVelmorMoneyUrl } from './isVelmorMoneyUrl';

it.each([
  ['https://APP.velmormoney.com:8443/link/x', true],
  ['https://app.velmormoney.com.example.org/', false],
  ['/link/x', false],
])('isVelmorMoneyUrl(%s) is %s', (url, isOwn) => {
  expect(isVelmorMoneyUrl(url)).toBe(isOwn);
});
