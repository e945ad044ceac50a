/*
 * Finds a refund request by id among the household's own requests.
 */
import type { Nodes } from '../../domain.ts';
import { feeRefundRequests } from './rows.ts';

export default { refund: (context, id) => feeRefundRequests(context).get(id) } satisfies Nodes;
