import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { contextFor } from '../../service/context.ts';
import { inTransaction } from '../../service/inTransaction.ts';
import { openDatabase } from '../../service/openDatabase.ts';
import { fillSampleUser } from '../../service/sampleUsers.ts';
import { TestControls } from '../../service/testControls.ts';

function make(): Buffer {
  const folder = mkdtempSync(path.join(tmpdir(), 'velmor-money-'));
  const file = path.join(folder, 'sample.db');
  const db = openDatabase(file);
  const address = 'http://localhost';
  const surroundings = { db, controls: new TestControls(), address, sendMail: () => {} };
  inTransaction(db, () => fillSampleUser(contextFor(surroundings, 'user_sam')));
  // The last one to close a file brings everything into it.
  db.close();
  const data = readFileSync(file);
  rmSync(folder, { recursive: true });
  return data;
}

let made: Buffer | undefined;

/** A new data file in which Sam owns all that the service would make at the first sign-in. */
export const sampleData = (): Buffer => (made ??= make());
