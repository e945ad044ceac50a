/*
 * Adds a new payment method to the viewer's cached lists, unless it is already there, and can make
 * it the default.
 */
import type { Cache, Entity } from '@urql/exchange-graphcache';
import { getViewerKey } from '../getViewerKey';
import { editLists } from './editLists';

interface Answer {
  paymentMethod?: Entity;
  viewer?: { defaultPaymentMethod?: Entity } | null;
}

export function addPaymentMethod(cache: Cache, answer: Answer, makeDefault: boolean): void {
  const viewer = getViewerKey(cache);
  const added = cache.keyOfEntity(answer.paymentMethod);
  if (!viewer || !added) return;
  editLists(cache, viewer, 'paymentMethods', (methods) =>
    methods.includes(added) ? methods : [...methods, added],
  );
  // The default is taken from the answer's viewer; if it is missing there, the cached default
  // stays.
  const preferred = answer.viewer?.defaultPaymentMethod;
  if (makeDefault && preferred) cache.link(viewer, 'defaultPaymentMethod', preferred);
}
