/*
 * Plays through one seed after another until MONEY_SECONDS have passed, always finishing the
 * current seed. If MONEY_SEED is set, it plays that seed once, to repeat a failure.
 */
import { test } from 'node:test';
import { changeBanks } from './changeBanks.ts';
import { live } from './live.ts';

const { MONEY_SEED, MONEY_SECONDS = '20' } = process.env;
test('all sums and balances match the transactions, whatever the user does', async () => {
  const first = Number(MONEY_SEED ?? Date.now() % 1_000_000);
  const end = Date.now() + Number(MONEY_SECONDS) * 1000;
  let seed = first;
  do {
    await live(String(seed));
    await changeBanks(String(seed++));
  } while (!MONEY_SEED && Date.now() < end);
  console.log(`seeds ${first} to ${seed - 1}`);
});
