/*
 * Finds a category by its id among those the household can use.
 */
import type { Nodes } from '../../domain.ts';
import { categories } from './rows.ts';

export default { category: (context, id) => categories(context).get(id) } satisfies Nodes;
