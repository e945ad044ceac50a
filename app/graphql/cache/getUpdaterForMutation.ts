import type { UpdateResolver } from '@urql/exchange-graphcache';
import { mutationInvalidations } from './invalidation/mutationInvalidations';
import { TODO_CARD_EXEMPT_MUTATIONS } from './invalidation/TODO_CARD_EXEMPT_MUTATIONS';
import { invalidateTodoCards } from './invalidateTodoCards';
import { mutationUpdaters } from './updaters/mutationUpdaters';

/** Brings the cached lists and totals in line with a mutation that has been carried out. */
export function getUpdaterForMutation(mutationName: string): UpdateResolver {
  const update: UpdateResolver = (result, args, cache, info) => {
    // A refused mutation answers null: then nothing has changed.
    const isCarriedOut = result[mutationName] !== null && result[mutationName] !== undefined;
    if (isCarriedOut) {
      if (!info.optimistic && !TODO_CARD_EXEMPT_MUTATIONS.has(mutationName)) {
        invalidateTodoCards(cache);
      }
      mutationUpdaters[mutationName]?.(result, args, cache, info);
    }
    // Who is refused may have decided on old figures, which another phone has changed meanwhile.
    mutationInvalidations[mutationName]?.(result, args, cache, info);
  };
  return Object.defineProperty(update, 'name', { value: `${mutationName}Updater` });
}
