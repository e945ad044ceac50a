import { addDays } from '../support/days.ts';
import type { Action } from './Action.ts';
import type { World } from './World.ts';

interface Known {
  id: number;
  service_id: string | null;
  active: number;
  end_date: string | null;
  is_listed: number;
}

/**
 * Companies whose bills the test adds, lowers and cancels. Most of its users already have bills
 * from them, so the test notices if a bill is listed twice.
 */
export const COMPANIES = {
  'Verizon Wireless': 'service_verizon',
  Spotify: 'service_spotify',
  Dropbox: 'service_dropbox',
};

const billsAt = ({ db, userId }: World, company: keyof typeof COMPANIES) =>
  db
    .prepare(
      `SELECT id, service_id, active, end_date, visible AND NOT suspended AS is_listed FROM subscriptions
       WHERE user_id = ? AND (service_id = ? OR custom_name = ?) AND NOT is_draft`,
    )
    .all(userId, COMPANIES[company], company) as unknown as Known[];

const HOLDER = {
  accountHolder: 'Ada',
  phone: '6085550134',
  accountNumber: '0012345',
  accountPin: '7731',
  address: { street: '2 Elm Place', city: 'Brooklyn', state: 'NY', zip: '11201' },
};

/**
 * Returns a payment method for the negotiation's fee: a linked card or a wallet. With a wallet, the
 * fee does not appear among the user's transactions.
 */
async function chooseWayToPay(world: World): Promise<string> {
  const cards = world
    .accounts()
    .filter((row) => row.category === 'credit' && row.source === 'plaid' && row.number);
  if (cards.length === 0 || world.random.next() < 0.3) return 'tok_googlepay_1';
  const { paymentMethod } = await world.send(
    'addStripePaymentMethod',
    { stripeSourceId: `tok_visa_${world.random.pick(cards).number}_0130_x` },
    'paymentMethod { ... on CardPaymentMethod { id } }',
  );
  return paymentMethod.id;
}

/**
 * Actions that add, lower or cancel a bill of one of the `COMPANIES`. They work even if the bill is
 * not on the user's list, or its bank is not linked.
 */
export const COMPANY_ACTIONS: Record<string, Action> = {
  'adds a company’s bill manually': async (world) => {
    const { random } = world;
    const name = random.pick(Object.keys(COMPANIES) as (keyof typeof COMPANIES)[]);
    // The app's search does not offer companies whose bill is already on the user's list of bills.
    if (billsAt(world, name).some((bill) => bill.is_listed)) return null;
    const { _id } = world.db
      .prepare('SELECT rowid AS _id FROM services WHERE id = ?')
      .get(COMPANIES[name])!;
    const bill = {
      service_name: name,
      service_id: random.pick([_id, null]),
      amount: random.between(100, 20_000),
      frequency: 12,
    };
    const day = addDays(world.today(), random.between(2, 20));
    if (random.pick([true, false])) await world.send('addTrial', { ...bill, reminder_date: day });
    else
      await world.send('addManualSubscription', {
        ...bill,
        next_expected_date: day,
        service_type: 'bill',
      });
    return {};
  },

  'has a bill lowered': async (world) => {
    const service = COMPANIES['Verizon Wireless'];
    const isHandedIn = world.db
      .prepare(
        `SELECT 1 FROM negotiation_tickets JOIN subscriptions AS bill ON bill.id = subscription_id
         WHERE bill.user_id = ? AND (service_id = ? OR custom_name = 'Verizon Wireless')`,
      )
      .get(world.userId, service);
    if (isHandedIn) return null;
    await world.send('submitBillNegotiation', {
      nodeId: service,
      cutPercent: 40,
      paymentMethodId: await chooseWayToPay(world),
      billData: HOLDER,
      shouldVoidConflictingCancellations: true,
    });
    return {};
  },

  'has a subscription cancelled': async (world) => {
    const service = COMPANIES.Spotify;
    const bills = billsAt(world, 'Spotify').filter((bill) => bill.service_id);
    if (bills.every((bill) => bill.end_date)) return null;
    const running = bills.filter((bill) => bill.active && bill.is_listed);
    await world.send('requestCancelV3', {
      nodeId: world.random.pick([service, ...running.map(({ id }) => `subscription_${id}`)]),
      details: { terms: true },
      subscriptionCredentials: { login: 'ada', password: 'any' },
    });
    return {};
  },
};
