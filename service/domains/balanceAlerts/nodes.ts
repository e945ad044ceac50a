/*
 * Finds an alert by its id, but only within the current household.
 */
import type { Nodes } from '../../domain.ts';
import { balanceAlerts } from './rows.ts';

export default { alert: (context, id) => balanceAlerts(context).get(id) } satisfies Nodes;
