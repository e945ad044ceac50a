/*
 * Checks `updateData` on real files in temporary folders. Each outdated file starts as a current
 * database, whose schema is then altered and whose `user_version` is set to 1. After the update,
 * the tests reopen the file and compare its rows, the returned sentences and the names and
 * contents of the backups. They cover renamed tables and columns, dropped data, and files that
 * cannot be converted.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { test } from 'node:test';
import { createUser } from './auth/users.ts';
import { updateData } from './carryOver.ts';
import { openDatabase } from './openDatabase.ts';
import { insertRow } from './support/insertRow.ts';

/**
 * `inFile` opens a plain connection without `openDatabase`, so the test sees and changes the file
 * as it is, and closes it after the work. In the sorted list, backups come before `data.sqlite`,
 * because a hyphen sorts before a dot.
 */
function openFolder() {
  const folder = mkdtempSync(join(tmpdir(), 'update-'));
  const path = join(folder, 'data.sqlite');
  const inFile = <Result>(work: (db: DatabaseSync) => Result, name = 'data.sqlite'): Result => {
    using db = new DatabaseSync(join(folder, name));
    return work(db);
  };
  return { path, inFile, files: () => readdirSync(folder).sort() };
}

test('an update of the data file keeps the data of renamed tables and columns', () => {
  const { path, inFile, files } = openFolder();
  using made = openDatabase(path);
  const userId = createUser(made, { email: 'ada@example.org', name: 'Ada Byron' });
  // The second goal is deleted below. It leaves the last used id at 2 with only one row, and a
  // text that must vanish from the files.
  for (const name of ['Trip', 'A boat for the lake'])
    insertRow(made, 'financial_goals', {
      user_id: userId,
      name,
      target_set_on: '2027-01-31',
      created_at: '2027-01-31',
      created_on: '2027-01-31',
    });
  insertRow(made, 'spend_limits', { user_id: userId, month: '2027-01-01', amount: 5000 });
  // Makes the file look as if a former version had written it. Also adds a sample user to Ada's
  // household. The update must not delete this user.
  made.exec(`
    -- Leaves deleted text in the file, like former versions did.
    PRAGMA secure_delete = OFF;
    DELETE FROM financial_goals WHERE name = 'A boat for the lake';
    UPDATE users SET name = 'Changed' WHERE email IN ('partner@example.com', 'new@example.com');
    DELETE FROM users WHERE email = 'leaving@example.com';
    INSERT INTO organizations VALUES ('${userId}', 'user_partner', 'P', 'partner@example.com', NULL, 0);
    UPDATE categories SET label = 'Former words' WHERE id = 'category_shopping';
    ALTER TABLE financial_goals RENAME TO plans;
    ALTER TABLE plans RENAME COLUMN name TO title;
    ALTER TABLE spend_limits DROP COLUMN amount;
    ALTER TABLE users ADD COLUMN nickname TEXT;
    PRAGMA user_version = 1`);
  made.close();

  // Names are followed in steps. `financial_goals` leads through `aims` to `plans`, the table that
  // the file has. Likewise, its column `name` leads through `label` to `title`. `40 + 2` is not a
  // plain name, so it is used as an SQL expression and fills the missing column with 42.
  const said = updateData(path, {
    financial_goals: 'aims',
    aims: 'plans',
    'financial_goals.name': 'label',
    'aims.label': 'title',
    'spend_limits.amount': '40 + 2',
  });
  assert.match(said[1]!, /: users\.nickname\.$/);
  // The file now has the current version, so a second call changes nothing and has nothing to say.
  assert.deepEqual(updateData(path), []);
  // The dropped `nickname` column was empty, so the backup gets the replaceable name instead of a
  // dated one. The exact list also shows that the draft file is gone.
  assert.deepEqual(files(), ['data-before-update.sqlite', 'data.sqlite']);
  for (const name of files())
    assert.ok(!readFileSync(join(dirname(path), name)).includes('A boat for the lake'), name);

  using db = openDatabase(path);
  const value = (sql: string) => Object.values(db.prepare(sql).get() ?? {})[0];
  assert.equal(value('SELECT name FROM financial_goals'), 'Trip');
  assert.equal(value('SELECT amount FROM spend_limits'), 42);
  const nameOf = (email: string) => value(`SELECT name FROM users WHERE email = '${email}'`);
  // The partner belongs to Ada's household and keeps the changed name. The other two sample users
  // are not tied to anyone who signed up, so they start afresh, even the deleted one.
  assert.equal(nameOf('partner@example.com'), 'Changed');
  assert.notEqual(nameOf('new@example.com'), 'Changed');
  assert.ok(nameOf('leaving@example.com'));
  assert.equal(value("SELECT label FROM categories WHERE id = 'category_shopping'"), 'Shopping');
  // The last used id is still that of the deleted goal, so no new goal gets the same id.
  assert.equal(value("SELECT seq FROM sqlite_sequence WHERE name = 'financial_goals'"), 2);
  // `count(nickname)` skips NULL, so 0 means that the copy still has the column but no values in
  // it. Without the column, the query would fail.
  assert.equal(
    inFile(
      (copy) => copy.prepare('SELECT count(nickname) AS n FROM users').get()!['n'],
      'data-before-update.sqlite',
    ),
    0,
  );
});

test('data that an update drops stays in a backup file, even after the next update', () => {
  const { path, inFile, files } = openFolder();
  const made = openDatabase(path);
  createUser(made, { email: 'ada@example.org', name: 'Ada Byron' });
  made.close();
  // Simulates a data file from a version that had nicknames.
  inFile((db) =>
    db.exec(`
      ALTER TABLE users ADD COLUMN nickname TEXT;
      UPDATE users SET nickname = 'Countess' WHERE email = 'ada@example.org';
      PRAGMA user_version = 1`),
  );
  const [sentence = ''] = updateData(path);
  // Marks the file as outdated again, so that the second update really runs. It finds no nicknames
  // to lose, so its backup takes the `before-update` name and leaves the dated one alone.
  inFile((db) => db.exec('PRAGMA user_version = 1'));
  updateData(path);

  const [kept = '', ...others] = files();
  assert.deepEqual(others, ['data-before-update.sqlite', 'data.sqlite']);
  assert.ok(sentence.endsWith(kept), sentence);
  const nicknames = 'SELECT nickname FROM users WHERE nickname IS NOT NULL';
  assert.equal(inFile((db) => db.prepare(nicknames).get(), kept)!['nickname'], 'Countess');
});

test('a data file that an update cannot convert is kept under a dated name, and the reason is printed', () => {
  // Each case has the expected reason, a text that the kept file must contain, and a function that
  // prepares the data file.
  const cases: [RegExp, string, (folder: ReturnType<typeof openFolder>) => void][] = [
    [
      /NOT NULL constraint failed: spend_limits\.amount/,
      'Ada Byron',
      ({ path, inFile }) => {
        const db = openDatabase(path);
        const userId = createUser(db, { email: 'ada@example.org', name: 'Ada Byron' });
        insertRow(db, 'spend_limits', { user_id: userId, month: '2027-01-01', amount: 5000 });
        db.close();
        // No former name or expression is given for `amount`, so the copied row lacks a required
        // value and the conversion fails.
        inFile((file) =>
          file.exec('ALTER TABLE spend_limits DROP COLUMN amount; PRAGMA user_version = 1'),
        );
      },
    ],
    // A full disk or a sync tool can leave a file that is not a database.
    [/not a database/, 'no data', ({ path }) => writeFileSync(path, 'no database, '.repeat(90))],
  ];
  for (const [reason, content, make] of cases) {
    const folder = openFolder();
    make(folder);
    const [sentence = '', ...others] = updateData(folder.path);
    assert.match(sentence, reason);
    assert.deepEqual(others, []);
    using db = openDatabase(folder.path);
    // After either failure, the service must still start, with a new database that contains the
    // sample users.
    assert.ok(db.prepare("SELECT 1 FROM users WHERE id = 'user_sam'").get());
    const [kept = ''] = folder.files();
    assert.match(kept, /^data-\d{4}-\d\d-\d\d\.sqlite$/);
    assert.ok(sentence.includes(kept));
    assert.ok(readFileSync(join(dirname(folder.path), kept)).includes(content));
  }
});
