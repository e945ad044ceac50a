/*
 * Runs a random series of steps on a home with several banks and checks the stored data after each
 * one. A step gets a drawn bank and person, though some steps ignore one or both. After the step,
 * no transaction of a still linked account may be gone, and the contracts, past payments and
 * promises must hold. A failure is thrown again with the seed and the steps so far.
 */
import assert from 'node:assert/strict';
import { randomFrom } from '../banks/random.ts';
import { DAY, openWithBank } from '../domains/recurring/testBanks.ts';
import { addDays } from '../support/days.ts';
import { checkContracts, checkPast } from './checkContracts.ts';
import { checkPromises } from './checkPromises.ts';

const BANKS = ['harborview', 'pinecrest', 'oakhurst'];
const PEOPLE = ['ada', 'bea'];
const STEPS = 20;

/**
 * Lets two people link and unlink banks, share their money and separate. The seed decides the
 * order.
 */
export async function changeBanks(seed: string): Promise<void> {
  const random = randomFrom(seed);
  const home = openWithBank();
  const { db } = home;
  let today = DAY;
  const isShared = () => db.prepare('SELECT 1 FROM organizations').get() !== undefined;
  const transactions = () =>
    db.prepare('SELECT id, account_id FROM transactions').all() as Record<string, string>[];
  // Moves `today` and the home's clock together, so that the days in the log match the simulated
  // ones.
  const pass = (days: number) => home.passTo((today = addDays(today, days)));

  // Linking has two of the seven names, so it is drawn more often than any other step.
  const steps: Record<string, (bank: string, person: string) => unknown> = {
    'a bank is linked': home.link,
    'one more bank is linked': home.link,
    'a bank is unlinked': (bank, person) => home.unlink(bank, person),
    async 'ada’s Netflix is canceled'() {
      if ((await home.called('Netflix')).length > 0) await home.cancel('Netflix');
    },
    async 'ada’s phone bill is lowered'() {
      // One ticket, whoever it belongs to, is enough to skip this step from then on.
      const isLowered = db.prepare('SELECT 1 FROM negotiation_tickets').get() !== undefined;
      const [bill] = await home.called('Verizon Wireless');
      if (bill && !isLowered) await home.lower(bill.id);
    },
    'days pass': () => pass(random.pick([1, 3, 15, 40])),
    async 'sharing begins or ends'(_, person) {
      if (isShared()) return home.mutate('dissolveOrganization', {}, person);
      // Unlinks the person's banks, because only a person without linked banks can join a
      // household.
      await home.unlink('', person);
      return person === 'ada' ? home.join() : home.share();
    },
  };
  const done: string[] = [];
  try {
    for (let step = 0; step < STEPS; step += 1) {
      const [name, person, bank] = [
        random.pick(Object.keys(steps)),
        random.pick(PEOPLE),
        random.pick(BANKS),
      ];
      // Logged before the step runs, so that a step that fails is the last line of the error.
      done.push(`${today} ${name} (${person}, ${bank})`);
      const before = transactions();
      await steps[name]!(bank, person);
      const left = new Set(transactions().map(({ id }) => id));
      const isLinked = db.prepare('SELECT 1 FROM accounts WHERE id = ?');
      // The accounts are looked up after the step. If it unlinked a bank and removed its accounts,
      // their transactions may go too, but a missing row whose account still exists counts as
      // lost.
      const lost = before.filter(
        (row) => !left.has(row['id']!) && isLinked.get(row['account_id']!),
      );
      assert.deepEqual(lost, [], 'lost transactions of linked banks');
      checkContracts({ db });
      checkPast({ db });
      for (const name of PEOPLE)
        checkPromises({ db, userId: `user_${name}`, hasParted: () => false });
    }
  } catch (error) {
    throw new Error(`MONEY_SEED=${seed}, banks:\n  ${done.join('\n  ')}`, { cause: error });
  }
}
