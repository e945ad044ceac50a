/*
 * Checks what `startService` does with the data file it finds: one of another version or one that
 * is unreadable is set aside, and one that fits is used again. A real service is started several
 * times on one temporary folder, and between the starts the test alters the file directly. The
 * steps build on each other, since the number of files in the folder grows with each file that is
 * set aside.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, readdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { test } from 'node:test';
import { sampleSignIn } from './sampleSignIn.ts';
import { startService } from './server.ts';

test('a data file of another version is kept under a dated name, and one that fits is used', async (context) => {
  // The mock keeps the service's messages out of the test output and records them, so that their
  // number and text can be checked below.
  const said = context.mock.method(console, 'info', () => {});
  const folder = mkdtempSync(join(tmpdir(), 'version-'));
  const databasePath = join(folder, 'data.sqlite');
  // `using` closes the connection when the function returns or throws, so the test holds no file
  // open when the service starts on it.
  const inFile = <Result>(name: string, work: (db: DatabaseSync) => Result) => {
    using db = new DatabaseSync(join(folder, name));
    return work(db);
  };
  // Signing in shows that the service works with whatever file it ended up with. Port 0 lets the
  // system pick a free port, and closing before the assertion means that a wrong status leaves no
  // service running.
  const startAndSignIn = async () => {
    const service = await startService({ port: 0, databasePath, webRoot: 'missing' });
    const { status } = await fetch(`${service.url}/client-api/login`, {
      method: 'POST',
      body: new URLSearchParams({ ...sampleSignIn, email: 'new@example.com' }),
    });
    await service.close();
    assert.equal(status, 200);
  };

  // This file never sets `user_version`, which SQLite then reads as 0. Its one row serves as a
  // mark by which the file is recognized at the end.
  inFile('data.sqlite', (db) =>
    db.exec(`CREATE TABLE users (id); INSERT INTO users VALUES ('old')`),
  );
  // The first start replaces the old file, and the second must accept what the first one made. If
  // it did not, there would be a second kept file and a second message.
  await startAndSignIn();
  await startAndSignIn();
  const [kept = '', ...others] = readdirSync(folder).filter((name) => name !== 'data.sqlite');
  assert.deepEqual(others, []);
  assert.match(kept, /^data-\d{4}-\d\d-\d\d\.sqlite$/);
  assert.equal(said.mock.callCount(), 1);
  assert.match(String(said.mock.calls[0]!.arguments[0]), new RegExp(`${kept}, and sample data`));

  // Only the version number changes here, the tables stay intact, so the number alone must be
  // enough to have the file set aside.
  inFile('data.sqlite', (db) => db.exec('PRAGMA user_version = 1'));
  await startAndSignIn();
  // The three are the current file and two kept ones. Both were kept by the same test run,
  // normally on the same day, so the second needs a name of its own beside the dated one.
  assert.equal(readdirSync(folder).length, 3);
  // What a full disk or a sync tool may leave.
  writeFileSync(databasePath, 'no database at all, but long enough to look like one'.repeat(20));
  await startAndSignIn();
  assert.equal(readdirSync(folder).length, 4);
  // The first kept file must still hold its original row, which shows that the later ones did not
  // overwrite it.
  assert.equal(
    inFile(kept, (db) => db.prepare('SELECT id FROM users').get()!['id']),
    'old',
  );
});
