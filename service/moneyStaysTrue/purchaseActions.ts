/*
 * Enters purchases by hand that the banks' records already contain, so that the same purchase can
 * reach the app in two ways. Both actions draw from the records of the acting person's banks and
 * return null if no purchase fits. The second one also links the bank, and asserts that the bank's
 * transactions replace the manual ones. It leaves their ids in `world.replacedBy`, from which
 * `unlinkBank` later checks that the entries are back.
 */
import assert from 'node:assert/strict';
import { planFrom, type StoredPlan } from '../banks/planFrom.ts';
import { addDays } from '../support/days.ts';
import type { Action } from './Action.ts';
import { BANKS, linkBank } from './linkBank.ts';
import type { World } from './World.ts';

interface Purchase {
  institutionId: string;
  day: string;
  name: string;
  amount: number;
}

/** Returns the purchases in the records of a person's banks, even of banks that are not linked. */
function purchasesAtBanks({ db, userId, actingId, today }: World): Purchase[] {
  return db
    .prepare('SELECT id, plan FROM bank_customers WHERE user_id = ? AND person_id = ?')
    .all(userId, actingId())
    .flatMap(({ id, plan }) => {
      const { accounts } = planFrom(JSON.parse(plan as string) as StoredPlan);
      // Accounts at institutions outside `BANKS` get no entry here, so their purchases are dropped
      // below.
      const banks = new Map(
        accounts
          .filter(({ institution }) => BANKS.includes(institution))
          .map((account) => [account.key, `institution_${account.institution}`]),
      );
      return db
        .prepare(
          `SELECT day, line.value ->> 'cleanName' AS name, line.value ->> 'amount' AS amount,
             line.value ->> 'account' AS account
           FROM bank_days JOIN json_each(records, '$.transactions') AS line
           WHERE bank_customer_id = ? AND day > ? AND line.value ->> 'type' = 'purchase'`,
        )
        .all(id!, addDays(today(), -80))
        .map((row) => ({ ...row, institutionId: banks.get(row['account'] as string) }))
        .filter((row) => row.institutionId !== undefined) as unknown as Purchase[];
    });
}

async function enter(world: World, { name, amount, day }: Purchase): Promise<string> {
  const input = { name, amount, date: day, note: 'By hand' };
  return (await world.send('addManualTransaction', input, 'transaction { id }')).transaction.id;
}

export const PURCHASE_ACTIONS: Record<string, Action> = {
  'enters a purchase that a bank has recorded, too': async (world) => {
    const known = purchasesAtBanks(world);
    if (known.length === 0) return null;
    await enter(world, world.random.pick(known));
    return { brings: true };
  },

  'enters purchases, and links their bank': async (world) => {
    const rows = world.transactions();
    // Leaves out banks at which the household has any account, even one of the other person. The
    // account found after linking therefore belongs to the new connection.
    const linked = new Set(world.accounts().map((account) => account.institution_id));
    const unlinked = purchasesAtBanks(world).filter(
      ({ institutionId, name, amount }) =>
        !linked.has(institutionId) &&
        // Skips a purchase that the user has entered before, because the bank's transaction would
        // replace only one of the two entries.
        !rows.some((row) => row.manual && row.clean_name === name && row.amount === amount),
    );
    if (unlinked.length === 0) return null;
    const { institutionId } = world.random.pick(unlinked);
    const own = unlinked.filter((purchase) => purchase.institutionId === institutionId);
    // Repeated picks of the same purchase collapse in the set, so between one and five are
    // entered.
    const chosen = new Set(Array.from({ length: 5 }, () => world.random.pick(own)));
    const entered: [string, Purchase][] = [];
    for (const purchase of chosen) entered.push([await enter(world, purchase), purchase]);
    const effect = await linkBank(world, institutionId);
    // Checks only the purchases that are still in the bank's records, because linking the bank may
    // change these records.
    const known = new Set(purchasesAtBanks(world).map((purchase) => JSON.stringify(purchase)));
    // Both lists come from the same query, so equal purchases give equal JSON. If a purchase's
    // day, name or amount has changed, its entry is not expected to be replaced.
    const ids = entered
      .filter(([, purchase]) => known.has(JSON.stringify(purchase)))
      .map(([id]) => id);
    // `linkBank` does not always wait for the bank's data, so time must pass before the entries
    // can be expected to be gone.
    await world.pass(1);
    const left = world.transactions().filter(({ id }) => ids.includes(id));
    assert.deepEqual(left, [], 'manual purchases that the bank did not replace');
    const linkedNow = world.accounts().find((row) => row.institution_id === institutionId)!;
    world.replacedBy.set(linkedNow.master_account_id, ids);
    return effect;
  },
};
