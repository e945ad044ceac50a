/*
 * Opens, uses and closes a high-yield savings plan through the service's own operations, with
 * random amounts. Each action first looks for what it needs in the current state and returns null,
 * without sending anything, if that is missing. Otherwise it returns `brings`, the flag with which
 * checkEffect accepts new transactions, while existing ones must stay as they were.
 */
import type { Action } from './Action.ts';
import type { World } from './World.ts';

/**
 * Gives undefined if the user has no such plan or has closed it.
 */
const openSavings = ({ db, userId }: World) =>
  db
    .prepare(
      "SELECT id FROM savings_plans WHERE user_id = ? AND type = 'high_yield' AND closed_at IS NULL",
    )
    .get(userId)?.['id'];

export const SAVINGS_ACTIONS: Record<string, Action> = {
  'opens savings': async (world) => {
    const sources = world
      .accounts()
      .filter(
        (row) =>
          row.custom_type === 'checking' &&
          row.category === 'cash' &&
          row.source === 'plaid' &&
          row.status === 'ok' &&
          row.enabled === 1,
      );
    if (openSavings(world) || sources.length === 0) return null;
    // The approved application and the consent are written straight to the tables before
    // createHYSA is sent, under the acting user's id.
    world.db
      .prepare(
        "INSERT OR REPLACE INTO hysa_applications VALUES (?, 'approved', 'Ada', 'Retired', 'none')",
      )
      .run(world.actingId());
    world.db
      .prepare("INSERT OR REPLACE INTO savings_consents VALUES (?, 'hysa_disclosures', '')")
      .run(world.actingId());
    await world.send('createHYSA', {
      sourceAccountNodeId: world.random.pick(sources).id,
      initialDepositAmountCents: world.random.between(500, 300_000),
      minSourceBalance: 10_000,
    });
    return { brings: true };
  },

  'moves savings': async (world) => {
    const { viewer } = await world.ask(`{ viewer { savingsPlanAccounts { edges { node {
      available_balance savingsPlan { id type isClosing sourceAccount {
        available_balance masterAccount { status } } } } } } } }`);
    const account = viewer.savingsPlanAccounts.edges.find(
      ({ node }: { node: { savingsPlan: { type: string; isClosing: boolean } } }) =>
        node.savingsPlan.type === 'high_yield' && !node.savingsPlan.isClosing,
    )?.node;
    // Without an open plan, the optional chain gives undefined, so this line also covers a missing
    // account.
    if (account?.savingsPlan.sourceAccount.masterAccount.status !== 'ok') return null;
    const isDeposit = world.random.next() < 0.5;
    // Sometimes deposits more than the account can cover, because the app only warns the user. The
    // money returns a few days later.
    const amount = isDeposit
      ? world.random.pick([world.random.between(500, 90_000), 500_000])
      : Math.min(account.available_balance, world.random.between(500, 90_000));
    // Only the available balance can push a withdrawal this low: with 320 available and 40,000
    // drawn, the amount is 320 and nothing is sent.
    if (amount < 500) return null;
    await world.send(isDeposit ? 'depositToSavingsPlan' : 'withdrawFromSavingsPlan', {
      savingsPlanNodeId: account.savingsPlan.id,
      amount,
    });
    return { brings: true };
  },

  'closes savings': async (world) => {
    const savingsPlanNodeId = openSavings(world);
    if (!savingsPlanNodeId) return null;
    await world.send('closeSavingsPlan', { savingsPlanNodeId });
    return { brings: true };
  },
};
