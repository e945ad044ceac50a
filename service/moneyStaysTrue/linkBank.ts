import assert from 'node:assert/strict';
import { sealPublicToken } from '../domains/linking/linkTokens.ts';
import type { Effect } from './Action.ts';
import type { Account, World } from './World.ts';

export const BANKS = [
  'harborview',
  'northline',
  'pinecrest',
  'lakeshore',
  'oakhurst',
  'copperline',
];

export const linkedBanks = (world: World) =>
  Map.groupBy(
    world.accounts().filter(({ source }) => source === 'plaid'),
    (account) => account.master_account_id,
  );

export const tokenFor = (
  { db, userId, actingId }: World,
  institutionId: string,
  masterAccountId: string | null = null,
) => sealPublicToken(db, { userId, personId: actingId(), institutionId, masterAccountId });

export async function linkBank(world: World, institutionId: string): Promise<Effect> {
  const accounts = world.accounts();
  const publicToken = tokenFor(world, institutionId);
  const { masterAccount } = await world.send(
    'plaidLinkCreate',
    { publicToken },
    'masterAccount { id }',
  );
  // Uses only the accounts of this connection. The other person in the household may have their own
  // connection to the same bank.
  const known = accounts.filter((account) => account.master_account_id === masterAccount.id);
  // In one of five cases, does not wait for the bank's data, so the next action happens before it
  // arrives.
  if (world.random.next() < 0.8) await world.pass(0);
  // Linking a bank whose accounts are all hidden shows them again, so their transactions may
  // change.
  const hidden = known.some(({ enabled }) => enabled === 1) ? [] : known.map(({ id }) => id);
  return { brings: true, changes: (row) => hidden.includes(row.account_id ?? '') };
}

/** Returns the accounts of each linked bank, except for banks that fund savings. */
export const banksToUnlink = (world: World): Account[][] =>
  [...linkedBanks(world).values()].filter((accounts) => !accounts.some(world.isNeeded));

export async function unlinkBank(world: World, accounts: readonly Account[]): Promise<Effect> {
  const { master_account_id: id, institution_id: institutionId } = accounts[0]!;
  await world.send('unlinkMasterAccount', { id });
  world.unlinked.add(institutionId);
  const left = new Set(world.transactions().map((row) => row.id));
  for (const entry of world.replacedBy.get(id) ?? [])
    assert.ok(left.has(entry), 'a manual transaction was deleted with the bank');
  world.replacedBy.delete(id);
  const gone = new Set(accounts.map((account) => account.id));
  return { brings: true, changes: ({ account_id: account }) => gone.has(account ?? '') };
}
