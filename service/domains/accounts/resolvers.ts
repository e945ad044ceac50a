/*
 * Answers the queries about accounts, their connections, institutions and balances. The lists
 * start from the rows that `accounts`, `connections` and `institutions` return for the context,
 * filter them in memory and cut them into pages. Fields of a single account follow its
 * `master_account_id` to the connection, and from there to the institution. The displayed balances
 * go through `balanceOf`, which gives null while a balance is unknown, so figures derived from it
 * must handle null too.
 */
import { requireHousehold, requirePerson, type ServiceContext } from '../../context.ts';
import type {
  AccountResolvers,
  BalanceInterval,
  Resolvers,
  UserResolvers,
} from '../../schema.generated.ts';
import { pageOf, pageSize, toConnection } from '../../support/connection.ts';
import { logoUrl } from '../../support/logoUrl.ts';
import type { Row } from '../../support/rows.ts';
import { isRepair, sealConsentToken } from '../linking/consentTokens.ts';
import { balanceHistory, type BalanceRow } from './balances.ts';
import { balanceOf } from './balanceOf.ts';
import { minimumPayment, remainingMinimumPayment } from './minimumPayment.ts';
import { accounts, connections, institutions, hasOnlyStatements, type AccountRow } from './rows.ts';
import { balanceSeries, thinOut, withDaysBetween, type Series } from '../netWorth/series.ts';
import {
  availableCents,
  incomingCents,
  isClosedAccount,
} from '../savingsAccount/settledFigures.ts';

const POPULAR = 12;

/**
 * Leaves out the connections behind savings plans and manual debts. Connections with the source
 * `manual` stay in.
 */
const linkedBanks = (context: ServiceContext) =>
  [...connections(context).values()].filter(
    ({ source }) => !['savings_plan', 'manual_debt'].includes(source),
  );

const allAccounts = (context: ServiceContext) => [...accounts(context).values()];

/**
 * `hidden` is a set of bits, so a transaction counts only if none is set. An account whose whole
 * history was hidden with it therefore has no transactions here.
 */
const hasTransactions = ({ db }: ServiceContext, { id }: AccountRow): boolean =>
  Boolean(db.prepare('SELECT 1 FROM transactions WHERE account_id = ? AND hidden = 0').get(id));

/**
 * A filter that is left out doesn't restrict the list, but an empty `sources` or `customType`
 * matches nothing. Closed accounts are left out whatever the filters say.
 */
const listAccounts: UserResolvers['accounts'] = (_, args, context) => {
  const rows = allAccounts(context).filter(
    (account) =>
      (args.enabled ?? Boolean(account.enabled)) === Boolean(account.enabled) &&
      (!args.sources || args.sources.includes(account.source)) &&
      (!args.customType || args.customType.includes(account.custom_type)) &&
      (!args.excludeAccountsWithoutTransactions || hasTransactions(context, account)) &&
      // The user opens savings plans in this app instead of linking them. The list only includes
      // them if `categories` names them.
      (args.categories?.includes(account.category) ?? account.category !== 'savings_plan') &&
      !isClosedAccount(context, account),
  );
  return pageOf(rows, args);
};

const listConnections: UserResolvers['masterAccounts'] = (_, args, context) => {
  const rows = linkedBanks(context).filter((connection) => {
    const attributes = JSON.parse(connection.attributes) as string[];
    // A connection needs all requested attributes. An empty request matches every connection.
    return args.attributes?.every((attribute) => attributes.includes(attribute)) ?? true;
  });
  return pageOf(rows, args);
};

const searchInstitutions: UserResolvers['institutions'] = (
  _,
  { popular, query, ...page },
  context,
) => {
  const search = query?.trim().toLowerCase() ?? '';
  const rows = [...institutions(context).values()].filter(
    (institution) => institution.enabled && institution.name.toLowerCase().includes(search),
  );
  // Without a search text, the list is cut to the first 12 unless `popular` is false. With a
  // search text, all matches are returned unless `popular` is true.
  return pageOf((popular ?? !search) ? rows.slice(0, POPULAR) : rows, page);
};

const utilization: AccountResolvers['creditUtilization'] = ({ credit_limit: limit, balance }) => {
  if (!limit) return null;
  // A negative balance, where the bank owes the user, counts as 0 percent.
  const percent = Math.max(0, Math.round((balance / limit) * 100));
  const levels = ['excellent', 'good', 'fair'];
  // The limits are exclusive: 300 of 1000 is 30 percent, which is no longer `good` but `fair`.
  // From 50 percent on, `findIndex` gives -1, which selects no level, so the result is `poor`.
  const utilizationLevel = levels[[10, 30, 50].findIndex((end) => percent < end)] ?? 'poor';
  return { percent, utilizationLevel };
};

const liabilityDetails: AccountResolvers['liabilityDetails'] = (account, _, context) => {
  // Manual debts report their terms through `manualLiabilityDetails` instead.
  if (account.apr === null || account.source === 'manual') return null;
  const isCard = account.category === 'credit';
  // One month of interest: a balance of 1200000 cents at 6 percent costs 6000.
  const interest = Math.round((account.balance * account.apr) / 1200);
  return {
    adjustedNextPaymentDueDate: account.payment_due_date,
    lastStatementBalanceCents: account.statement_balance,
    minimumPaymentAmountCents: minimumPayment(context, account),
    remainingMinimumPaymentAmountCents: remainingMinimumPayment(context, account),
    aprs: [
      {
        aprType: isCard ? 'purchase_apr' : 'interest_rate',
        aprPercentage: account.apr,
        balanceSubjectToAprCents: account.balance,
        // The simulation pays all cards in full each month, so they cost no interest.
        interestChargeAmountCents: isCard ? 0 : interest,
      },
    ],
  };
};

interface HoldingRow {
  ticker: string | null;
  name: string;
  quantity: number | null;
  /**
   * A fraction of the account's balance, so 0.25 is a quarter of it.
   */
  share: number;
  type: string;
}

const holdings: AccountResolvers['holdings'] = (account, _, { db }) => {
  if (account.category !== 'investment') return null;
  const rows = db
    .prepare('SELECT * FROM holdings WHERE account_id = ? ORDER BY share DESC')
    .all(account.id) as unknown as HoldingRow[];
  // Counts down while the rows are mapped in order. Three equal shares of 100 cents become 33, 33
  // and 34.
  let left = account.balance;
  return rows.map((row, index) => {
    const share = Math.round(account.balance * row.share);
    // The last holding gets what is left after rounding, so that all values add up to the balance.
    const valueCents = index === rows.length - 1 ? left : share;
    left -= valueCents;
    const { ticker: tickerSymbol, name, quantity, type } = row;
    return { tickerSymbol, name, quantity, type, valueCents };
  });
};

const incomeAccounts: UserResolvers['incomeAccounts'] = (_, __, context) =>
  allAccounts(context).filter(
    (row) =>
      row.enabled &&
      row.category !== 'savings_plan' &&
      ['checking', 'saving'].includes(row.custom_type),
  );

/**
 * Tells the app to load all data again if a bank has delivered data since the app's last request.
 */
const polling: UserResolvers['masterAccountPolling'] = (
  _,
  { pollCount, lastUpdatedAt },
  context,
) => {
  const rows = [...connections(context).values()];
  // Times are compared as text below, so `last_fetch` and `since` must both be ISO strings in UTC.
  // Without an earlier response, the last minute counts as new.
  const now = context.now().toUTC();
  const since = lastUpdatedAt ?? now.minus({ minutes: 1 }).toISO()!;
  return {
    lastUpdatedAt: now.toISO(),
    // The app starts polling before the service knows the newly linked bank. So the first responses
    // always tell the app to continue.
    continuePolling: pollCount < 5 || rows.some((row) => row.meta_status === 'waiting'),
    refreshTimeoutMs: pollCount < 10 ? 2000 : 10_000,
    shouldRefresh: rows.some(({ last_fetch: fetched }) => fetched !== null && fetched >= since),
  };
};

/** Reports problems at the user's banks that delay data, and that the user cannot solve. */
const institutionMessaging: UserResolvers['institutionMessaging'] = (_, __, context) => {
  // The set makes sure that a bank with two connections is reported once.
  const linked = new Set([...connections(context).values()].map((row) => row.institution_id));
  return [...linked].flatMap((id) => {
    const {
      name,
      transaction_update_status: state,
      plaid_institution_id,
    } = institutions(context).get(id)!;
    const message = {
      degraded: { severity: 'info', title: `${name} is slow`, body: 'New data may arrive late.' },
      down: {
        severity: 'warning',
        title: `${name} can’t be reached`,
        body: 'New data will arrive as soon as the bank is back.',
      },
    }[state];
    // States without an entry above, such as `healthy`, give no message.
    return message ? [{ ...message, institutionPlaidId: plaid_institution_id }] : [];
  });
};

const legacyId = ({ id }: Row) => id;

/** Returns null if the account has only imported statements, because these contain no balance. */
const balanceThen = (entry: BalanceRow, _: unknown, context: ServiceContext): number | null =>
  hasOnlyStatements(accounts(context).get(entry.account_id)!) ? null : entry.balance;

/** Returns the balances from the day `first` up to the last day that the bank has delivered. */
const knownSince = (context: ServiceContext, account: AccountRow, first: string): Series =>
  withDaysBetween(balanceSeries(context, account), first).filter(
    ({ date }) => date >= first && date <= (account.delivered_to ?? date),
  );

/**
 * Keeps the last balance of each interval. If that balance is calculated, also keeps the last one
 * that came from the user or a bank.
 */
function thinOutAll(series: Series, interval: BalanceInterval): Series {
  const known = series.filter(({ isReckoned }) => !isReckoned);
  // The set compares entries by identity, so `thinOut` has to return the entries themselves and
  // not copies. If a month has a bank balance on the 10th and a calculated one on the 31st, both
  // stay. Filtering the whole series keeps the order and avoids duplicates.
  const kept = new Set([...thinOut(series, interval), ...thinOut(known, interval)]);
  return series.filter((entry) => kept.has(entry));
}

const resolvers: Resolvers = {
  RootQueryType: {
    // Also asked without a signed-in user, who gets an empty list.
    linkedInstitutionIds: (_, __, context) =>
      context.userId ? [...new Set(linkedBanks(context).map((row) => row.institution_id))] : [],
  },
  User: {
    accounts: listAccounts,
    masterAccounts: listConnections,
    institutions: searchInstitutions,
    masterAccountPolling: polling,
    incomeAccounts,
    institutionMessaging,
    // An Apple Card that comes from another source, such as imported files, doesn't count.
    hasPlaidAppleCardAccount: (_, __, context) =>
      [...connections(context).values()].some(
        ({ institution_id: id, source }) => id === 'institution_apple_card' && source === 'plaid',
      ),
    shouldEncourageToLinkChecking: (_, __, context) => {
      const checking = allAccounts(context).filter(
        (row) => row.enabled && row.custom_type === 'checking',
      );
      const broken = ['error', 'disconnected'];
      // `every` is true for an empty list, so the length check keeps users without a visible
      // checking account out. One checking account with a working connection is enough to make
      // this false.
      return (
        checking.length > 0 &&
        checking.every((row) =>
          broken.includes(connections(context).get(row.master_account_id)?.status ?? ''),
        )
      );
    },
  },
  Institution: {
    features: ({ features }) => JSON.parse(features),
    // Turns `institution_willow` into `bank-willow`.
    icon_url: ({ id }, _, context) => logoUrl(context, id.replace('institution_', 'bank-')),
    authUrl: ({ id, source }, { institutionConnectPurpose: purpose }, context) => {
      if (source !== 'akoya') return null;
      // The URL carries only this token, so everything the sign-in page needs to know about the
      // request has to be sealed in it.
      const token = sealConsentToken(context.db, {
        userId: requireHousehold(context),
        personId: requirePerson(context),
        institutionId: id,
        isRepair: isRepair(purpose),
        purpose,
        // After the sign-in, the bank’s page sends the result to the website with this origin. The
        // phone app sends no origin, so the page opens the app instead.
        appOrigin: context.headers.origin ?? null,
      });
      return `http://${context.headers.host}/sso/link?token=${token}`;
    },
  },
  MasterAccount: {
    _id: legacyId,
    metaStatus: ({ meta_status: status }) => status,
    isIssuedCard: () => false,
    attributes: ({ attributes }) => JSON.parse(attributes),
    institution: (row, _, context) => institutions(context).get(row.institution_id)!,
    newInstitution: (row, _, context) => institutions(context).get(row.new_institution_id ?? ''),
    accounts: ({ id }, args, context) =>
      pageOf(
        allAccounts(context).filter((account) => account.master_account_id === id),
        args,
      ),
  },
  Account: {
    _id: legacyId,
    // Only null falls back to the bank's name, which is why `updateAccount` stores null for a
    // blank name.
    name: ({ name, custom_name: customName }, { ignoreCustomName }) =>
      ignoreCustomName ? name : (customName ?? name),
    customType: ({ custom_type: type }) => type,
    includeInNetWorth: ({ include_in_net_worth: isIncluded }) => Boolean(isIncluded),
    // An account has no institution of its own. It takes the one of its connection, so both must
    // exist.
    institution: (row, _, context) =>
      institutions(context).get(connections(context).get(row.master_account_id)!.institution_id)!,
    masterAccount: (row, _, context) => connections(context).get(row.master_account_id)!,
    displayedBalance: (row, _, context) => balanceOf(row, context),
    currentBalance: (row, _, context) => balanceOf(row, context),
    available_balance: (row, _, context) => {
      const balance = balanceOf(row, context);
      if (balance === null || row.category === 'loan') return null;
      // With a credit limit, this is what can still be spent: a limit of 500000 and a balance of
      // 120000 leave 380000.
      return row.credit_limit === null ? availableCents(context, row) : row.credit_limit - balance;
    },
    creditUtilization: utilization,
    liabilityDetails,
    holdings,
    firstSyncDate: ({ created_at: createdAt }) => createdAt,
    manualDebtType: ({ manual_debt_type: type }) => type,
    manualLiabilityDetails: (account) =>
      account.manual_debt_type
        ? {
            apr: account.apr,
            originationDate: account.origination_date,
            originalAmountCents: account.original_amount,
          }
        : null,
    balanceHistory: ({ id }, args, context) => {
      const newestFirst = balanceHistory(context, id, args).reverse();
      // An unknown cursor gives -1 + 1 = 0, so the list starts again at the newest balance.
      const start = args.after
        ? newestFirst.findIndex((row) => String(row.id) === args.after) + 1
        : 0;
      const size = pageSize(args.first);
      // Takes one row more than the page holds, which shows whether another page follows.
      const nodes = newestFirst.slice(start, start + size + 1);
      return toConnection(nodes, size, (row) => String(row.id), start > 0);
    },
    // Unless pending transactions are included, money still on its way that day is subtracted:
    // 50000 with 2000 incoming shows 48000. Accounts with only imported statements have no
    // balances to show.
    balanceHistoryFast: (row, args, context) =>
      hasOnlyStatements(row)
        ? []
        : thinOutAll(knownSince(context, row, args.gteDate ?? ''), args.interval).map(
            ({ date, cents, isReckoned = false }) => ({
              date,
              balanceCents:
                cents - (args.includePendingTransactions ? 0 : incomingCents(context, row, date)),
              isReckoned,
            }),
          ),
  },
  AccountBalance: {
    // `findBalance` strips this prefix again, so the two must match.
    id: ({ id }) => `balance_${id}`,
    displayedBalance: balanceThen,
    available_balance: balanceThen,
  },
};

export default resolvers;
