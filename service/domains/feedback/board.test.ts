/*
 * Requests a signed address from the routes directly, without a server, and checks that changing
 * or outliving it leads to a 404.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Answer, RestRequest } from '../../service.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import routes from './routes.ts';

test('the board for feature requests opens only with a signed address that is unchanged and not expired', (t) => {
  // Only the clock is mocked, so the test can move past the expiry without waiting.
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const { db, addUser } = openTestHousehold();
  addUser('ada');
  addUser('bob');
  function get(address: string, userId: string | null = null): Answer {
    const { origin, pathname, searchParams: query } = new URL(address, 'http://localhost');
    const request = { service: { db }, identity: { userId }, origin, query } as RestRequest;
    return routes.find(({ path }) => path === pathname)!.handler(request);
  }

  assert.equal(get('/client-api/auth/canny/token').status, 401);
  const { url } = get('/client-api/auth/canny/token', 'user_ada').json as { url: string };
  assert.match(JSON.stringify(get(url)), /Hi, Ada</);
  assert.equal(get(url.replace('user_ada', 'user_bob')).status, 404);
  // The extra digit moves the expiry far into the future, so only the signature can reject this
  // address.
  assert.equal(get(url.replace('until=', 'until=9')).status, 404);
  // An address is already invalid at exactly five minutes.
  t.mock.timers.tick(5 * 60_000);
  assert.equal(get(url).status, 404);
});
