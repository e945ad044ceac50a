/*
 * Removes a card from the viewer's cached lists; an unknown id leaves their content the same.
 */
import type { Cache } from '@urql/exchange-graphcache';
import { getViewerKey } from '../getViewerKey';
import { editLists } from './editLists';

export const deleteTodoCardFromList = (cache: Cache, cardId: string): void =>
  editLists(cache, getViewerKey(cache), 'todoCards', (cards) =>
    cards.filter((card) => cache.resolve(card, 'id') !== cardId),
  );
