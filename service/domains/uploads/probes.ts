/*
 * Stores a sample CSV statement for one user, so that the query for `file` ids finds an upload.
 */
import type { Probes } from '../../domain.ts';

const STATEMENT = `Transaction Date,Clearing Date,Description,Merchant,Category,Type,Amount (USD),Purchased By
12/28/2026,12/30/2026,NETFLIX.COM,Netflix,Entertainment,Purchase,17.99,Sam
12/30/2026,01/02/2027,CORNER SHOP,Corner Shop,Grocery,Purchase,"1,012.40",Sam
01/04/2027,01/05/2027,CORNER SHOP RETURN,Corner Shop,Grocery,Credit,-12.40,Sam
01/09/2027,01/09/2027,ACH DEPOSIT,Payment,Payment,Payment,-900.00,Sam`;

export default {
  ids: { file: { sql: 'SELECT key FROM uploads WHERE user_id = ?' } },
  prepare({ db }) {
    // The values are positional and must match the column order of the `uploads` table.
    db.prepare(
      `INSERT INTO uploads VALUES ('statements/1/1-1.csv', 'user_sam', '1-1.csv', ?, 0)`,
    ).run(Buffer.from(STATEMENT));
  },
} satisfies Probes;
