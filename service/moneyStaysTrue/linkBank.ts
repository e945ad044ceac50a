import { sealPublicToken } from '../domains/linking/linkTokens.ts';
import type { Effect } from './Action.ts';
import type { World } from './World.ts';

export const BANKS = [
  'harborview',
  'northline',
  'pinecrest',
  'lakeshore',
  'oakhurst',
  'copperline',
];

export const tokenFor = (
  { db, userId, actingId }: World,
  institutionId: string,
  masterAccountId: string | null = null,
) => sealPublicToken(db, { userId, personId: actingId(), institutionId, masterAccountId });

export async function linkBank(world: World, institutionId: string): Promise<Effect> {
  const known = world.accounts().filter((account) => account.institution_id === institutionId);
  const publicToken = tokenFor(world, institutionId);
  await world.send('plaidLinkCreate', { publicToken });
  // Sometimes the next thing happens before the bank has delivered.
  if (world.random.next() < 0.8) await world.pass(0);
  // A bank of which nothing was shown is shown again.
  const hidden = known.some(({ enabled }) => enabled === 1) ? [] : known.map(({ id }) => id);
  return { brings: true, changes: (row) => hidden.includes(row.account_id ?? '') };
}
