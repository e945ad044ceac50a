/*
 * Calls the content card route as different sample users and checks which campaign cards come
 * back, and that a signature issued to another user is refused.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { callRoute } from '../../record/callRoute.ts';
import { openTestHousehold } from '../../testHousehold.ts';

test('a user receives only their own marketing cards', async () => {
  const { as, contextOf } = openTestHousehold();
  const signatureOf = async (name: string) =>
    (await as(name).ask('{ viewer { brazeToken } }')).viewer.brazeToken as string;
  // Pass another `signer` to request one user's cards with someone else's signature.
  const placementsFor = async (name: string, signer = name) => {
    const answer = await callRoute(contextOf(null), {
      method: 'GET',
      address: `/messaging/content-cards?user=user_${name}`,
      headers: { 'x-messaging-signature': await signatureOf(signer) },
    });
    const cards = answer?.json as { id: string; extras?: { placement: string } }[];
    // Cards without the campaign prefix in their id are left out, so a user without campaigns
    // yields an empty list.
    return answer?.status === 401
      ? 'refused'
      : cards.filter(({ id }) => id.startsWith('campaign')).map((card) => card.extras?.placement);
  };
  assert.deepEqual(await placementsFor('limits'), ['Transactions_1']);
  assert.deepEqual(await placementsFor('new'), []);
  assert.equal(await placementsFor('limits', 'new'), 'refused');
});
