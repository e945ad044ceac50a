/*
 * Tests the upload routes over HTTP, from requesting a signed form to storing the file. `sign`
 * requests a form and `upload` posts it with any number of files. All tests share one service,
 * user and database, so stored files remain for the tests that follow.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestService } from '../../testing.ts';

const { post, call, database } = await startTestService();

const user = { email: 'ada@example.com', name: 'Ada Byron', password: 'engine-1843' };
await post('/test/users', user);
const { session } = (await post('/client-api/login', user)).json;
const headers = { 'x-carvolin-session': session as string };

const sign = async (fileName: string) =>
  (await call(`/client-api/api/sign-s3?prefix=applecard&filename=${fileName}`, { headers })).json;

/**
 * Passing no file or several files is possible, to test the check for exactly one. Each file is
 * sent as `sheet.csv`, but the name stored comes from the signed form.
 */
function upload(
  form: { url: string; fields: Record<string, string> },
  ...files: (string | Uint8Array<ArrayBuffer>)[]
) {
  const body = new FormData();
  for (const [name, value] of Object.entries(form.fields)) body.append(name, value);
  for (const file of files) body.append('file', new Blob([file]), 'sheet.csv');
  return call(form.url, { method: 'POST', body });
}

test('a signed upload form can be used only once', async () => {
  const form = await sign('1700000000000-42.csv');
  const stored = await upload(form, 'date,amount\n');
  assert.equal(stored.status, 204);
  assert.match(stored.headers.get('location')!, /\/uploads\/applecard\/.+\/1700000000000-42\.csv$/);
  // Reads without a condition, so this test must run while the table has no other uploads.
  const row = database.prepare('SELECT file_name, content FROM uploads').get();
  assert.equal(row?.['file_name'], '1700000000000-42.csv');
  assert.equal(Buffer.from(row?.['content'] as Uint8Array).toString(), 'date,amount\n');
  assert.equal((await upload(form, 'date,amount\n')).status, 403);
});

test('an uploaded photo may be a JPEG or a PNG file, although the app names every photo .jpg', async () => {
  for (const start of [
    [0xff, 0xd8, 0xff, 0xe0],
    [0x89, 0x50, 0x4e, 0x47],
  ]) {
    // Each photo needs a new form, because a stored upload uses up its form.
    const photo = await upload(await sign('1-4.jpg'), new Uint8Array([...start, 0, 1]));
    assert.equal(photo.status, 204);
  }
  assert.equal((await upload(await sign('1-5.pdf'), '\n%PDF-1.7')).status, 204);
  // The upload accepts an empty statement, because the import later reports that it is empty.
  assert.equal((await upload(await sign('1-6.csv'), '')).status, 204);
});

test('unsigned, invalid, oversized and late uploads are refused', async (t) => {
  const unsigned = await call('/client-api/api/sign-s3?prefix=applecard&filename=1-2.csv');
  assert.equal(unsigned.status, 401);
  const path = await call('/client-api/api/sign-s3?prefix=..&filename=../../x.csv', { headers });
  assert.equal(path.status, 422);

  // The refused attempts below reuse this form. They store nothing, so each refusal comes from the
  // check being tested and not from earlier use.
  const form = await sign('1-2.csv');
  // One extra character is enough for the signature no longer to match the policy.
  const forged = { ...form, fields: { ...form.fields, policy: `${form.fields.policy}x` } };
  assert.equal((await upload(forged, 'a')).status, 403);
  assert.equal((await call(form.url, { method: 'POST', body: 'a' })).status, 400);
  assert.equal((await upload(form, 'a', 'b')).status, 400);
  assert.equal((await upload(form, 'a\0b')).status, 415);
  assert.equal((await upload(await sign('1-3.pdf'), 'no document')).status, 415);
  // Exactly the limit, which is accepted with 204. One more character is refused with 413.
  const largest = 'x'.repeat(15 * 1024 * 1024);
  assert.equal((await upload(form, `${largest}x`)).status, 413);
  assert.equal((await upload(await sign('1-7.csv'), largest)).status, 204);
  const late = await sign('1-8.csv');
  // Moves the clock instead of waiting. After nine minutes a form of ten minutes is still valid.
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() + 9 * 60_000 });
  assert.equal((await upload(late, 'a')).status, 204);
  t.mock.timers.tick(60_000);
  // After another minute, the ten minutes of `form` are over. It was never stored, so the 403 here
  // means that it expired, not that it was used.
  assert.equal((await upload(form, 'a')).status, 403);
});
