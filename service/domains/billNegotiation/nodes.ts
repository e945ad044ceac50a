/*
 * Finds a negotiation by its id among those that `negotiations` returns.
 */
import type { Nodes } from '../../domain.ts';
import { negotiations } from './tickets.ts';

export default {
  negotiation: (context, id) => negotiations(context).find((ticket) => ticket.id === id),
} satisfies Nodes;
