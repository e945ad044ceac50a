/*
 * Maps two node type names to the functions that load them by id.
 */
import type { Nodes } from '../../domain.ts';
import { findItem, findPlan } from './plans.ts';

export default { budgetPlan: findPlan, budgetItem: findItem } satisfies Nodes;
