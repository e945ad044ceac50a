/*
 * Finds objects by their id. `findBalance` searches all households, so a balance only counts if
 * its account is among the user's.
 */
import type { Nodes } from '../../domain.ts';
import { findBalance } from './balances.ts';
import { accounts, connections, institutions } from './rows.ts';

export default {
  account: (context, id) => accounts(context).get(id),
  balance(context, id) {
    const balance = findBalance(context, id);
    const isOwn = balance && accounts(context).get(balance.account_id);
    return isOwn && { ...balance, __typename: 'AccountBalance' };
  },
  connection: (context, id) => connections(context).get(id),
  institution: (context, id) => institutions(context).get(id),
} satisfies Nodes;
