import type { Cache } from '@urql/exchange-graphcache';
import { invalidateViewerFields } from './invalidateViewerFields';

const TODO_CARDS = new Set(['todoCards']);

/** Nearly any change may settle a to-do card or bring a new one. */
export const invalidateTodoCards = (cache: Cache): void =>
  invalidateViewerFields(cache, TODO_CARDS);
