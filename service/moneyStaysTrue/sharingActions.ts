import type { Action } from './Action.ts';

export const SHARING_ACTIONS: Record<string, Action> = {
  'shares the household': async (world) => (world.share() ? {} : null),

  'ends the sharing': async (world) => {
    if (!world.isShared()) return null;
    await world.send('dissolveOrganization', {});
    const isElsewhere = world.random.next() < 0.5;
    world.follow(isElsewhere ? 'partner' : 'owner');
    const left = new Set(world.accounts().map(({ id }) => id));
    return {
      brings: true,
      isElsewhere,
      // Each takes along what they imported into a card of both.
      changes: ({ account_id: id, imported_by: importer }) =>
        isElsewhere ||
        (id !== null && !left.has(id)) ||
        (importer !== null && importer !== world.userId),
    };
  },
};
