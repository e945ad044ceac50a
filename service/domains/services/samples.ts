import type { DatabaseSync } from 'node:sqlite';
import type { Samples } from '../../domain.ts';
import { INSTITUTIONS } from '../accounts/institutions.ts';
import { MERCHANTS, serviceId } from './merchants.ts';
import { PROVIDERS } from './providers.ts';

function catalog(db: DatabaseSync): void {
  // Some banks are also in `PROVIDERS`, which is inserted first. `OR IGNORE` keeps the type that
  // they have there.
  const service = db.prepare(
    `INSERT OR IGNORE INTO services (id, slug, name, type, brand_color, is_cancellable,
       is_negotiable) VALUES (?, ?, ?, ?, ?, ?, ?)`,
  );
  for (const { slug, name, type, color, isCancellable, isNegotiable } of PROVIDERS) {
    const flags = [Number(isCancellable ?? false), Number(isNegotiable ?? false)];
    service.run(serviceId(slug), slug, name, type, color, ...flags);
  }
  // Adds each bank as a company, too, because it receives the payments for the credit cards that it
  // issued.
  for (const { id, name } of INSTITUTIONS) {
    service.run(serviceId(id), id, name, 'lender', '#3E5566', 0, 0);
  }
  for (const { slug, name, color } of MERCHANTS.values()) {
    service.run(serviceId(slug), slug, name, 'merchant', color, 0, 0);
  }
}

export default { catalog } satisfies Samples;
