/*
 * Searches allValues for the given id and tags a match as AssetValueHistory; a miss stays
 * undefined.
 */
import type { Nodes } from '../../domain.ts';
import { allValues } from './rows.ts';

export default {
  value(context, id) {
    const value = allValues(context).find((each) => each.id === id);
    return value && { ...value, __typename: 'AssetValueHistory' };
  },
} satisfies Nodes;
