import type { Action } from './Action.ts';

export const SHARING_ACTIONS: Record<string, Action> = {
  'shares the household': async (world) => (world.share() ? {} : null),

  'ends the sharing': async (world) => {
    if (!world.isShared()) return null;
    const before = world.transactions();
    await world.send('dissolveOrganization', {});
    const isOtherHousehold = world.random.next() < 0.5;
    world.follow(isOtherHousehold ? 'partner' : 'owner');
    const left = new Set(world.accounts().map(({ id }) => id));
    const theirs = new Set(
      before
        .filter((row) => row.imported_by !== null && row.imported_by !== world.userId)
        .map(({ id }) => id),
    );
    return {
      brings: true,
      isOtherHousehold,
      // Both people import statements into the same card account. When they stop sharing, the
      // transactions that the other person imported disappear, even if they were split.
      changes: ({ id, account_id: account, split_parent_id: whole }) =>
        isOtherHousehold || (account !== null && !left.has(account)) || theirs.has(whole ?? id),
    };
  },
};
