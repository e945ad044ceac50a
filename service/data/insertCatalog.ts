/*
 * Writes the reference rows that the data of all users points to. Every insert ignores rows that
 * already exist, so a repeated run adds what is new but doesn't update changed entries. The
 * position in each source list matters, because it becomes the popularity of an institution and
 * the position of a category.
 */
import type { DatabaseSync } from 'node:sqlite';
import { STANDARD_CATEGORIES } from './categories.ts';
import { INSTITUTIONS, institutionId } from './institutions.ts';
import { MERCHANTS, serviceId } from './merchants.ts';
import { PROVIDERS } from './providers.ts';

/** What all users share: banks, services and the standard categories. */
export function insertCatalog(db: DatabaseSync): void {
  const institution = db.prepare(
    `INSERT OR IGNORE INTO institutions (id, name, short_name, url, status,
       transaction_update_status, source, enabled, oauth_enabled, plaid_institution_id, light_color,
       primary_color, features, popularity)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  INSTITUTIONS.forEach((entry, index) => {
    // Underscores become hyphens in the host name, so old_harbor turns into old-harbor. The
    // fallback Plaid id depends on the position: the third entry gets ins_1002. The light color
    // swaps a trailing number for 100, as in blue-600 to blue-100.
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

  const service = db.prepare(
    `INSERT OR IGNORE INTO services (id, slug, name, type, brand_color, is_cancellable,
       is_negotiable) VALUES (?, ?, ?, ?, ?, ?, ?)`,
  );
  for (const { slug, name, type, color, isCancellable, isNegotiable } of PROVIDERS) {
    const flags = [Number(isCancellable ?? false), Number(isNegotiable ?? false)];
    service.run(serviceId(slug), slug, name, type, color, ...flags);
  }
  // Cards are paid to the bank that gave them.
  for (const { id, name } of INSTITUTIONS) {
    // The subscriptions for card payments in createHousehold use these ids. If an id occurs in
    // several lists, the row inserted first stays.
    service.run(serviceId(id), id, name, 'lender', '#3E5566', 0, 0);
  }
  for (const { slug, name, color } of MERCHANTS.values()) {
    service.run(serviceId(slug), slug, name, 'merchant', color, 0, 0);
  }

  const category = db.prepare(
    `INSERT OR IGNORE INTO categories (id, label, icon_key, type, category_type, base, light, faded,
       position) VALUES (?, ?, ?, 'default', ?, ?, ?, ?, ?)`,
  );
  STANDARD_CATEGORIES.forEach(({ id, key, label, categoryType, base, light, faded }, index) => {
    category.run(id, label, key, categoryType, base, light, faded, index);
  });
}
