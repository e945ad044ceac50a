import type { Nodes } from '../../domain.ts';
import { accounts, connections, institutions } from './rows.ts';

export default {
  account: (context, id) => accounts(context).get(id),
  connection: (context, id) => connections(context).get(id),
  institution: (context, id) => institutions(context).get(id),
} satisfies Nodes;
