import type { Cache, ResolveInfo, Resolver, ResolverConfig } from '@urql/exchange-graphcache';

import { formatCurrency } from '~/utilities/money/formatCurrency';

import { getViewerKey } from './getViewerKey';
import { moneyFields } from './schemaTables.generated';
import { scrambleSelect } from './scrambleSelect';

const PEOPLE = ['Alex Rivers', 'Sam Fields', 'Robin Hill', 'Jamie Brooks'];
const EMAILS = ['alex@example.com', 'sam@example.com', 'robin@example.com', 'jamie@example.com'];
const PHONES = ['(555) 010-0142', '(555) 010-0187', '(555) 010-0119'];
const POSTAL_CODES = ['10001', '60601', '94103'];
const BANKS = ['First Harbor Bank', 'Northwind Credit Union', 'Summit Savings', 'Lakeside Bank'];
const ACCOUNTS = ['Everyday Account', 'Main Account', 'Household Account', 'Reserve Account'];
const DIGITS = ['1024', '2048', '4096', '8192'];
const MERCHANTS = [
  'Corner Market',
  'Blue Door Coffee',
  'City Transit',
  'Green Grocer',
  'Book Nook',
  'Sunny Pharmacy',
  'Harvest Kitchen',
  'Daily Bread',
  'Metro Fuel',
  'Paper & Pen',
];
const PROVIDERS = ['StreamBox', 'Cloud Locker', 'Fit Studio', 'News Daily', 'Tune Radio'];
const TAGS = ['Family', 'Vacation', 'Work', 'Home'];
const ASSETS = ['My Home', 'My Car', 'Collection', 'Savings Bond'];
const GOALS = ['Rainy Day', 'Big Trip', 'New Home'];
const NOTES = ['A note'];

const TEXTS: Record<string, Record<string, readonly string[]>> = {
  User: { name: PEOPLE, email: EMAILS, mobile_phone_number: PHONES, postalCode: POSTAL_CODES },
  Institution: { name: BANKS, short_name: BANKS },
  Account: { name: ACCOUNTS, number: DIGITS },
  Transaction: {
    name: MERCHANTS,
    shortName: MERCHANTS,
    longName: MERCHANTS,
    normalized_name: MERCHANTS,
    custom_name: MERCHANTS,
    note: NOTES,
    account_last_4: DIGITS,
  },
  Service: { name: PROVIDERS },
  Subscription: { custom_name: PROVIDERS },
  TransactionTag: { tagName: TAGS },
  FinancialGoal: { name: GOALS },
  AccountNetWorthAsset: { name: ACCOUNTS },
  SmartSavingsNetWorthAsset: { name: GOALS },
  NetWorthStrictAssetElement: { name: ASSETS },
  OtherNetWorthDebt: { name: ACCOUNTS },
  ManualNetWorthAsset: { name: ASSETS },
  AssetWithLoanNetWorthAsset: { name: ASSETS },
  AssetBackedLoanNetWorthDebt: { name: ACCOUNTS },
  CreditCardAccountNetWorthDebt: { name: ACCOUNTS },
  LoanAccountNetWorthDebt: { name: ACCOUNTS },
};

/**
 * Money fields that are missing in the generated `moneyFields`, because neither their type nor
 * their name indicates money.
 */
const FURTHER_MONEY: Record<string, readonly string[]> = {
  PropertyEstimate: ['estimatedValue'],
  RuleAmountRange: ['min', 'max'],
  RuleBound: ['value'],
};

/** Fields with URLs of pictures, which would reveal the names that demo mode hides. */
const PICTURES: Record<string, readonly string[]> = {
  Institution: ['icon_url'],
  Service: ['square_logo'],
};

/**
 * Demo mode multiplies all amounts of a user by one of these factors, so that sums still add up.
 */
const FACTORS = [0.43, 0.58, 0.71, 1.37, 1.62];

const replace =
  (change: (value: unknown, cache: Cache) => unknown): Resolver =>
  (parent, _args, cache, info: ResolveInfo) => {
    const value = (parent as Record<string, unknown>)[info.fieldName];
    // A missing value must stay missing, so that the cache requests it from the service.
    return (value === undefined || value === null ? value : change(value, cache)) as never;
  };

const factors = new WeakMap<Cache, number>();

function getFactor(cache: Cache): number {
  const factor = factors.get(cache) ?? scrambleSelect(getViewerKey(cache), FACTORS);
  factors.set(cache, factor);
  return factor;
}

const scaleMoney = replace((value, cache) => {
  const factor = getFactor(cache);
  const scale = (amount: unknown): unknown =>
    typeof amount === 'number' ? Math.round(amount * factor) : amount;
  return Array.isArray(value) ? value.map(scale) : scale(value);
});

/**
 * Changes the amount in a text such as `$1,000.00`, because demo mode hides the user's real
 * amounts.
 */
const scaleDollarText = replace((value, cache) => {
  const dollars = Number(String(value).replace(/[$,]/g, ''));
  return formatCurrency({ amount: Math.round(dollars * 100 * getFactor(cache)) });
});

/**
 * In demo mode, replaces the merchant's name and the amounts in the `data` of a notification event.
 */
const scrambleEvent = replace((value, cache) => {
  const scramble = ([key, part]: [string, unknown]): [string, unknown] => {
    if (key === 'name') return [key, scrambleSelect(part, MERCHANTS)];
    return [key, typeof part === 'number' ? Math.round(part * getFactor(cache)) : part];
  };
  return Object.fromEntries(Object.entries(value as object).map(scramble));
});

const CHALLENGE_AMOUNTS = new Set(['spend', 'spend_limit']);

/**
 * In demo mode, changes the amounts in the `data` of a challenge. Other numbers, such as days, stay
 * the same.
 */
const scaleChallenge = replace((value, cache) =>
  Object.fromEntries(
    Object.entries(value as object).map(([key, part]: [string, unknown]) => [
      key,
      CHALLENGE_AMOUNTS.has(key) ? Math.round(Number(part) * getFactor(cache)) : part,
    ]),
  ),
);

/**
 * Returns resolvers that replace the user's names, pictures and amounts in demo mode. Ids stay
 * real, because queries and mutations need them.
 */
export function getScrambledResolvers(): ResolverConfig {
  const config: Record<string, Record<string, Resolver>> = {};
  const add = (typename: string, field: string, resolver: Resolver): void => {
    (config[typename] ??= {})[field] = resolver;
  };
  for (const [typename, fields] of [
    ...Object.entries(moneyFields),
    ...Object.entries(FURTHER_MONEY),
  ]) {
    for (const field of fields) add(typename, field, scaleMoney);
  }
  add('BarChartDatum', 'value', scaleDollarText);
  add('NotificationFeedEvent', 'data', scrambleEvent);
  add('Challenge', 'data', scaleChallenge);
  for (const [typename, fields] of Object.entries(TEXTS)) {
    for (const [field, options] of Object.entries(fields)) {
      add(
        typename,
        field,
        replace((value) => scrambleSelect(value, options)),
      );
    }
  }
  for (const [typename, fields] of Object.entries(PICTURES)) {
    for (const field of fields) {
      add(
        typename,
        field,
        replace(() => null),
      );
    }
  }
  return config;
}
