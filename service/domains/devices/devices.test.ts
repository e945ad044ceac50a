/*
 * Tests the push token and link failure routes over HTTP against one running test service. Both
 * tests share its database and its two users, and read the results back from the table and the
 * event log.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestService } from '../../testing.ts';

const { call, database, post } = await startTestService();
const password = 'engine-1843';
for (const name of ['ada', 'eve']) {
  await post('/test/users', { email: `${name}@example.com`, name: 'Ada Byron', password });
}

test('logging out disables a phone’s push token, and the next login enables it for that user', async () => {
  // Covers a second login by the same user and then a change of user, all with the same token.
  for (const name of ['ada', 'ada', 'eve']) {
    const email = `${name}@example.com`;
    const { session } = (await post('/client-api/login', { email, password })).json;
    for (const [call, isOn] of [
      ['save', 1],
      ['disable-token', 0],
    ] as const) {
      const headers = { 'x-carvolin-session': session as string };
      await post(`/client-api/api/device-tokens/${call}`, { token: 'push' }, headers);
      // No other rows may exist, which proves that the three logins reuse one row. The row is
      // copied into a plain object because the strict deepEqual also compares prototypes.
      const [row, ...others] = database
        .prepare('SELECT email, is_enabled FROM device_tokens JOIN users ON users.id = user_id')
        .all();
      assert.deepEqual([{ ...row }, others], [{ email, is_enabled: isOn }, []]);
    }
  }
});

test('a failed bank link is logged with the phone’s details', async () => {
  const login = { email: 'eve@example.com', password };
  const { session } = (await post('/client-api/login', login)).json;
  const report = { institution: 'northline', code: 'TIMEOUT' };
  const send = (headers: Record<string, string>) =>
    call('/client-api/api/logLinkFailure', {
      method: 'PUT',
      headers: { 'content-type': 'application/json', ...headers },
      body: JSON.stringify(report),
    });
  const phone = { 'x-carvolin-session': session as string, 'x-carvolin-device-uid': 'phone-1' };
  assert.deepEqual([(await send({})).status, (await send(phone)).status], [401, 200]);
  const noted = (await call('/test/events?name=Link%20failure')).json as Record<string, unknown>[];
  // Exactly one event is expected, so the call refused with 401 must not have been logged.
  assert.deepEqual(
    noted.map(({ device, body }) => [device, body]),
    [['phone-1', report]],
  );
});
