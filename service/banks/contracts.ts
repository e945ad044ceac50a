import { addDays } from '../support/days.ts';
import { checkingAndCardPlan, type PlannedCharge } from './bankCustomerPlan.ts';

const subscription = (
  key: string,
  name: string,
  amount: number,
  more: Partial<PlannedCharge> = {},
): PlannedCharge => ({
  key,
  name,
  amount,
  service: key,
  serviceType: 'subscription',
  category: 'entertainment_recreation',
  account: 'checking',
  frequency: 12,
  anchor: '2024-01-12',
  ...more,
});

const bill = (key: string, name: string, amount: number, anchor: string, type = 'bill') =>
  subscription(key, name, amount, { anchor, serviceType: type, category: 'bills_utilities' });

/**
 * Places a yearly charge 40 days before `since`, the day on which the user linked a bank. A newly
 * linked bank delivers 90 days of transactions, so these include the charge.
 */
const yearly = (since: string) => ({
  account: 'card',
  frequency: 1,
  anchor: addDays(since, -40),
});

const EMPLOYERS = ['Northgate Logistics', 'Fernhill Dental', 'Orchard Street Books'];

/**
 * Returns the paycheck and bills of people with an odd `person` number. Two people in a household
 * have different bills, because one number is odd and the other even.
 */
function contractsOfOthers(person: number, since: string): PlannedCharge[] {
  const [pay] = checkingAndCardPlan(1).charges;
  const name = EMPLOYERS[person % EMPLOYERS.length]!;
  const day = (first: string) => addDays(first, person % 7);
  return [
    {
      ...pay!,
      name,
      service: null,
      anchor: '2024-01-11',
      amount: -248_000 - 550 * (person % 40),
      statement: `${name.toUpperCase()} DES:PAYROLL`,
    },
    subscription('max', 'Max', 1699, { account: 'card', anchor: day('2024-01-03') }),
    subscription('apple-music', 'Apple Music', 1099, { anchor: day('2024-01-20') }),
    subscription('duolingo', 'Duolingo', 8399, { category: 'education', ...yearly(since) }),
    subscription('climbing', 'Riverside Climbing Gym', 1800, {
      service: null,
      category: 'health_fitness',
      frequency: 52,
      anchor: '2024-01-09',
    }),
    bill('t-mobile', 'T-Mobile', 6500, day('2024-01-14')),
    bill('spectrum', 'Spectrum', 5999, day('2024-01-21')),
  ];
}

export const paycheckAndBillsOf = (person: number, since: string): PlannedCharge[] =>
  person % 2 > 0
    ? contractsOfOthers(person, since)
    : [
        ...checkingAndCardPlan(1).charges,
        subscription('spotify', 'Spotify', 1199),
        subscription('dropbox', 'Dropbox', 11_988, yearly(since)),
        subscription('yoga', 'Eastside Yoga Studio', 1400, { service: null, frequency: 52 }),
        bill('verizon', 'Verizon Wireless', 7420, '2024-01-19'),
        bill('badger-power', 'Badger Power & Light', 8235, '2024-01-28', 'utility'),
      ];

/**
 * Small subscriptions for secondary banks. The first two sets are for people with an even `person`
 * number, and the last two for people with an odd one.
 */
const SMALL: [key: string, name: string, amount: number][][] = [
  [
    ['paramount-plus', 'Paramount+', 799],
    ['car-wash', 'Harbor Car Wash Club', 1500],
  ],
  [
    ['audible', 'Audible', 1495],
    ['photo-lab', 'Lakeview Photo Lab', 600],
  ],
  [
    ['crunchyroll', 'Crunchyroll', 799],
    ['zoo-pass', 'Lakeview Zoo Pass', 1100],
  ],
  [
    ['hulu', 'Hulu', 1799],
    ['tea-box', 'Morning Tea Box', 850],
  ],
];

export const smallSubscriptions = (person: number, place: number): PlannedCharge[] =>
  (place < 2 ? SMALL[place + 2 * (person % 2)]! : []).map(([key, name, amount], index) =>
    subscription(key, name, amount, {
      service: index === 0 ? key : null,
      account: 'card',
      anchor: `2024-01-${10 + 7 * index + place}`,
    }),
  );
