/*
 * Looks up savings nodes among the household's own plans, closed ones included.
 */
import type { Nodes } from '../../domain.ts';
import { plans } from './rows.ts';

export default { savings: (context, id) => plans(context).get(id) } satisfies Nodes;
