import { requireHousehold, userDayOf, type ServiceContext } from '../../context.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { FIXTURE_PLANS, type FixtureName } from '../../banks/fixturePlans.ts';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { refuse } from '../../support/change.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { connections } from '../accounts/rows.ts';
import { refuseIfUsedForSavings } from '../savingsAccount/sources.ts';

const ALL = 'kitchen_sink';
const MONTHS_OF_HISTORY = 4;

const SINGLE = Object.keys(FIXTURE_PLANS) as FixtureName[];

export const FIXTURE_NAMES = [...SINGLE, ALL];

/**
 * Returns the ids of a fixture’s bank data. They are derived from the fixture and the household, so
 * the service does not have to store which fixtures were imported.
 */
function fixtureOf(context: ServiceContext, name: FixtureName) {
  const id = `fixture_${name}_${requireHousehold(context)}`;
  const { institution } = FIXTURE_PLANS[name](userDayOf(context).today).accounts[0]!;
  return { id, name, connectionId: bankCustomerKeys(id).masterAccount(institution) };
}

function remove({ db }: ServiceContext, { id, connectionId }: ReturnType<typeof fixtureOf>): void {
  db.prepare('DELETE FROM master_accounts WHERE id = ?').run(connectionId);
  db.prepare('DELETE FROM subscriptions WHERE bank_customer_id = ?').run(id);
  db.prepare('DELETE FROM bank_customers WHERE id = ?').run(id);
}

export function importFixtures(context: ServiceContext, names: string[]): void {
  const unknown = names.find((name) => !FIXTURE_NAMES.includes(name));
  if (unknown !== undefined) refuse('fixtures', `There is no fixture "${unknown}"`);

  const { db, today } = userDayOf(context);
  const missing = SINGLE.filter((name) => names.includes(name) || names.includes(ALL))
    .map((name) => fixtureOf(context, name))
    .filter(({ connectionId }) => !connections(context).has(connectionId));
  for (const fixture of missing) {
    // If the user has unlinked the fixture’s bank, some of its data remains. Delete this data
    // before the bank is created again.
    remove(context, fixture);
    createBankCustomer(db, {
      id: fixture.id,
      userId: requireHousehold(context),
      plan: { kind: 'fixture', name: fixture.name, madeOn: today },
      from: startOfMonth(addMonths(today, -MONTHS_OF_HISTORY)),
      today,
    });
  }
}

export function deleteFixtures(context: ServiceContext): void {
  const fixtures = SINGLE.map((name) => fixtureOf(context, name));
  refuseIfUsedForSavings(context, (account) =>
    fixtures.some(({ connectionId }) => connectionId === account.master_account_id),
  );
  for (const fixture of fixtures) remove(context, fixture);
}
