import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import { requireFound } from '../../support/change.ts';
import { forget } from '../../support/once.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { write } from '../recurring/changes.ts';
import { services } from '../services/rows.ts';
import {
  billsOf,
  findSubscription,
  nameOf,
  chooseBill,
  subscriptions,
  type SubscriptionRow,
} from '../recurring/subscriptions.ts';

/**
 * Finds a bill by `nodeId`, which is the id of the bill or its company, or else by name. If the
 * company or name has no bill yet, creates a hidden draft.
 */
export function findBill(
  context: ServiceContext,
  nodeId: string | null | undefined,
  name = '',
): SubscriptionRow {
  const service = services(context).get(nodeId ?? '');
  if (nodeId && !service) return requireFound(findSubscription(context, nodeId), 'nodeId');

  const known = service
    ? billsOf(context, service)
    : [...subscriptions(context).values()].filter(
        (row) =>
          !row.is_income &&
          !row.service_id &&
          nameOf(context, row).toLowerCase() === name.toLowerCase(),
      );
  // Skips hidden copies of bills that left the household with a partner. These copies only record
  // finished negotiations.
  const found = chooseBill(known) ?? known.find((row) => !(row.is_draft && row.suspended));
  if (found) {
    // A bill that the user entered by name may have no company yet. Adds the company, because the
    // negotiators’ questions depend on it.
    if (service) write(context, found, { service_id: service.id });
    forget(context);
    return findSubscription(context, found._id)!;
  }

  const { lastInsertRowid } = context.db
    .prepare(
      `INSERT INTO subscriptions (user_id, service_id, custom_name, service_type, category_id, manual, active, visible,
         is_draft, start_date)
       VALUES (?, ?, ?, 'bill', ?, 1, 0, 0, 1, ?)`,
    )
    .run(
      requireHousehold(context),
      service?.id ?? null,
      service?.name ?? name,
      categoryId('bills_utilities'),
      todayOf(context),
    );
  forget(context);
  return findSubscription(context, Number(lastInsertRowid))!;
}
