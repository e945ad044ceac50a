/*
 * Fills the `institutions` table from the `INSTITUTIONS` list and exports that step as sample
 * data. Optional fields of an entry fall back to defaults, such as `healthy` and `plaid`.
 */
import type { DatabaseSync } from 'node:sqlite';
import type { Samples } from '../../domain.ts';
import { institutionId, INSTITUTIONS } from './institutions.ts';

function catalog(db: DatabaseSync): void {
  // Rows that exist already stay as they are, so a changed entry does not update them.
  const institution = db.prepare(
    `INSERT OR IGNORE INTO institutions (id, name, short_name, url, status,
       transaction_update_status, source, enabled, oauth_enabled, plaid_institution_id, light_color,
       primary_color, features, popularity)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  // The position in the list becomes the popularity and the fallback Plaid id: the third entry
  // gets 2 and `ins_1002`.
  INSTITUTIONS.forEach((entry, index) => {
    institution.run(
      institutionId(entry.id),
      entry.name,
      entry.shortName,
      `https://www.${entry.id.replaceAll('_', '-')}.example`,
      entry.status ?? 'healthy',
      entry.transactionUpdates ?? 'healthy',
      entry.source ?? 'plaid',
      Number(entry.enabled ?? true),
      Number(entry.oauth ?? false),
      entry.plaidId ?? `ins_${1000 + index}`,
      entry.primary.replace(/\d+$/, '100'),
      entry.primary,
      JSON.stringify(entry.features ?? []),
      index,
    );
  });
}

export default { catalog } satisfies Samples;
