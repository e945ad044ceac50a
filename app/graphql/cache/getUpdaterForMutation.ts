import type { UpdateResolver } from '@urql/exchange-graphcache';
import { mutationInvalidations } from './invalidation/mutationInvalidations';
import { TODO_CARD_EXEMPT_MUTATIONS } from './invalidation/TODO_CARD_EXEMPT_MUTATIONS';
import { invalidateTodoCards } from './invalidateTodoCards';
import { mutationUpdaters } from './updaters/mutationUpdaters';

/** Returns the function that updates cached lists and sums after a mutation. */
export function getUpdaterForMutation(mutationName: string): UpdateResolver {
  const update: UpdateResolver = (result, args, cache, info) => {
    // The result is null if the service refused the mutation.
    const isCarriedOut = result[mutationName] !== null && result[mutationName] !== undefined;
    if (isCarriedOut) {
      if (!info.optimistic && !TODO_CARD_EXEMPT_MUTATIONS.has(mutationName)) {
        invalidateTodoCards(cache);
      }
      mutationUpdaters[mutationName]?.(result, args, cache, info);
    }
    // Runs even if the service refused the mutation. A change on another phone may be the reason,
    // so this phone must load the data again.
    mutationInvalidations[mutationName]?.(result, args, cache, info);
  };
  return Object.defineProperty(update, 'name', { value: `${mutationName}Updater` });
}
