import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { DateTime } from 'luxon';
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
  // Closes the database before reading its file, because only then does the file contain all data.
  db.close();
  const data = readFileSync(file);
  rmSync(folder, { recursive: true });
  return data;
}

/** The content of the data file for each date, because tests can change the date with `setDay`. */
const made = new Map<string | null, Buffer>();

/**
 * Returns the data file for a new service. The file already contains the sample user's data, so the
 * first sign-in does not have to create it.
 */
export function sampleData(): Buffer {
  const today = DateTime.local().toISODate();
  const data = made.get(today) ?? make();
  made.set(today, data);
  return data;
}
