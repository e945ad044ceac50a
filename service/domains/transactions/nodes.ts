/*
 * Registers findTransaction as the lookup for nodes of type transaction.
 */
import type { Nodes } from '../../domain.ts';
import { findTransaction } from './rows.ts';

export default { transaction: findTransaction } satisfies Nodes;
