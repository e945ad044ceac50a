/*
 * Implements the mutations that link banks, update their connections and import Apple statements.
 * Linking has two halves: one mutation seals the household, person and bank into a link token, and
 * a later one reads the public token of the sign-in and writes the connection. Writes run inside
 * `change` or `changeOnce`, which pass the household's id to the callback, so that a partner's
 * request works on the shared household. Payments are assigned after new bank data or statements
 * have been stored.
 */
import { randomUUID } from 'node:crypto';
import {
  ownContextOf,
  momentOf,
  requireHousehold,
  requirePerson,
  ServiceError,
  userDayOf,
  viewerOf,
  type ServiceContext,
} from '../../context.ts';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { requireText } from '../../validation.ts';
import { showAccount } from '../accounts/hiddenHistory.ts';
import { institutionId } from '../accounts/institutions.ts';
import { accounts, connections, institutions, hasOnlyStatements } from '../accounts/rows.ts';
import { noticeLaterCharges } from '../cancellation/noticeLaterCharges.ts';
import { restoreAccountSettings } from '../accounts/unlinkedAccounts.ts';
import { assignPayments } from '../recurring/assignPayments.ts';
import { isFirstBank, linkBank, rememberName } from './bankLinks.ts';
import { importStatement } from './importStatement.ts';
import { readPublicToken, sealLinkToken } from './linkTokens.ts';
import { repairConnection } from './repairConnection.ts';
import { statementCustomerId } from './statementCustomerId.ts';

const newLinkToken: MutationResolvers['createNewLinkToken'] = (_, { input }, context) => {
  const householdId = requireHousehold(context);
  // The client may send either the service's own id or the Plaid id of a bank.
  const institution = [...institutions(context).values()].find((row) =>
    [row.id, row.plaid_institution_id].includes(input.institutionId ?? ''),
  );
  // An unknown id is refused, but a request without an id passes, and its token leaves the bank
  // open.
  if (input.institutionId) requireFound(institution, 'institutionId');
  const linkToken = sealLinkToken(context.db, {
    userId: householdId,
    personId: requirePerson(context),
    institutionId: institution?.id ?? null,
    masterAccountId: null,
    isDark: input.colorSchemeSetting === 'dark',
  });
  return { newTokenResponse: { linkToken } };
};

const updateLinkToken: MutationResolvers['createUpdateLinkToken'] = (_, { input }, context) => {
  const householdId = requireHousehold(context);
  const connection = requireFound(
    connections(context).get(input.masterAccountId),
    'masterAccountId',
  );
  const purpose = input.updateInstitutionConnectPurpose;
  // Only a reconnect needs a broken connection. Other purposes, such as a migration, get a token
  // even while the connection works.
  if (purpose === 'reconnect' && connection.meta_status === 'ok') {
    throw new ServiceError('ITEM_ACCESS_RESTORED', 'This connection works again');
  }
  // A migration leads to the new bank if one is recorded, and otherwise to the current one. For a
  // connection at Silverlake that has moved to Stonegate, a migration token names Stonegate, but a
  // reconnect token names Silverlake.
  const linkToken = sealLinkToken(context.db, {
    userId: householdId,
    personId: requirePerson(context),
    institutionId:
      (purpose === 'institution_migration' && connection.new_institution_id) ||
      connection.institution_id,
    masterAccountId: connection.id,
    isDark: input.colorSchemeSetting === 'dark',
  });
  return { updateTokenResponse: { linkToken } };
};

/**
 * Reads the user's sign-in at a bank from a token. Refuses a token that belongs to another
 * household.
 */
function requireLogin(
  context: ServiceContext,
  householdId: string,
  token: string | null | undefined,
) {
  const login = readPublicToken(context.db, token ?? '');
  // A login of another household turns into null here, so it fails with the same `publicToken`
  // error as a token without a login.
  return requireFound(login?.userId === householdId ? login : null, 'publicToken');
}

const createLink: MutationResolvers['plaidLinkCreate'] = (_, { input }, context) => {
  const result = change(context, (householdId) => {
    const login = requireLogin(context, householdId, input.publicToken);
    // Has to be asked before `linkBank` runs. Otherwise, the new connection itself could count as
    // an earlier bank.
    const isFirst = isFirstBank(context.db, householdId);
    // Uses the time zone of the household's owner, as the simulated banks do. The partner who links
    // the bank may be in another time zone.
    const now = ownContextOf(context, householdId).now();
    const id = linkBank(context.db, login, now, input.institutionConnectPurpose);
    // The household's id replaces the one from `userDayOf`, so that the shared payments are
    // assigned even if a partner links the bank.
    assignPayments({ ...userDayOf(context), userId: householdId });
    return { id, isFirst, householdId };
  });
  return {
    isFirstTimeLinkForUser: result.isFirst,
    masterAccount: connections(context).get(result.id),
    viewer: viewerOf(context),
  };
};

const updateLink: MutationResolvers['plaidLinkUpdate'] = (_, { input }, context) => {
  const id = input.masterAccountId;
  change(context, (householdId) => {
    const connection = requireFound(connections(context).get(id), 'masterAccountId');
    const login = requireLogin(context, householdId, input.publicToken);
    // A login for a new bank carries no connection id, so it is refused here, too.
    if (login.masterAccountId !== id)
      refuse('publicToken', 'This login is for a different account');
    // `meta_status` decides this, not `status`, so a migrated connection that requires attention
    // is repaired as well. For a working one, only the bank, the fetch time and the name are
    // updated below.
    if (connection.meta_status === 'requires_attention') {
      repairConnection(context.db, householdId, id, context.now());
      assignPayments({ ...userDayOf(context), userId: householdId });
    }
    // `nullif` clears the pending move once the user has signed in at the new bank. If
    // `new_institution_id` is Stonegate, a login at Stonegate sets it to null, while a login at
    // the old bank keeps it.
    context.db
      .prepare(
        `UPDATE master_accounts SET institution_id = ?1, last_fetch = ?2,
           new_institution_id = nullif(new_institution_id, ?1) WHERE id = ?3`,
      )
      .run(login.institutionId, momentOf(context), id);
    rememberName(context.db, id, login);
  });
  // Looks the connection up again, as the row read inside `change` is from before the update.
  return { masterAccount: connections(context).get(id) };
};

/** Returns the household's Apple account of this type. Creates it at the first call. */
function appleAccount(context: ServiceContext, type: 'appleCard' | 'appleSavings') {
  const isCard = type === 'appleCard';
  const source = isCard ? 'applecard_csv' : 'applesavings_csv';
  const institution = isCard ? 'apple_card' : 'apple_savings';
  const id = change(context, (householdId) => {
    // The ids depend only on the household. So if the user unlinks this account and adds it again,
    // it gets the same id.
    const keys = bankCustomerKeys(statementCustomerId(householdId));
    const [accountId, connectionId] = [keys.account(institution), keys.masterAccount(institution)];
    // Makes repeated calls harmless: the existing account is returned, and neither of the two rows
    // is inserted again.
    if (accounts(context).has(accountId)) return accountId;
    const now = momentOf(context);
    context.db
      .prepare(
        `INSERT INTO master_accounts (id, user_id, institution_id, status, meta_status, source,
           attributes, created_at) VALUES (?, ?, ?, 'ok', 'ok', ?, '["active"]', ?)`,
      )
      .run(connectionId, householdId, institutionId(institution), source, now);
    context.db
      .prepare(
        `INSERT INTO accounts (id, user_id, master_account_id, name, category, custom_type, source,
           balance, position, created_at) VALUES (?, ?, ?, ?, ?, ?, ?, 0, 50, ?)`,
      )
      .run(
        accountId,
        householdId,
        connectionId,
        isCard ? 'Apple Card' : 'Apple Savings',
        isCard ? 'credit' : 'cash',
        isCard ? 'credit' : 'saving',
        source,
        now,
      );
    // Comes after the insert because the account must exist again before its earlier settings can
    // return to it. The stable id connects the two.
    restoreAccountSettings(context.db, accountId);
    return accountId;
  });
  return { account: accounts(context).get(id) };
}

const importTransactions: MutationResolvers['importAppleCardTransactions'] = (
  _,
  { input },
  context,
) => {
  // Each uploaded file has its own id, so an equal request means that the first response was lost.
  // The repeated request gets the same result.
  const clientMutationId = Object.values(input).join(' ');
  // All input values are part of the key. So the same file with `overwriteExisting` changed from
  // false to true counts as a new request and is imported again.
  const request = { ...input, clientMutationId };
  const work = (householdId: string, personId: string) => {
    const account = requireFound(accounts(context).get(input.accountId), 'accountId');
    if (!hasOnlyStatements(account))
      refuse('accountId', 'You can’t import statements for this account');
    // Searches by person, not by household, so a file that one partner uploaded can't be imported
    // by the other. If several uploads match the name or key, the newest one is used.
    const file = context.db
      .prepare(
        `SELECT content FROM uploads WHERE user_id = ? AND (file_name = ? OR key = ?)
         ORDER BY created_at DESC`,
      )
      .get(personId, input.fileId, input.fileId);
    const content = requireFound(file, 'fileId')['content'] as Uint8Array;
    // The user may have hidden this account. Importing a statement shows it again.
    if (!account.enabled) showAccount(context.db, account.id);
    // The account belongs to the household, but the import also records who made it.
    // `separateStatements` relies on `imported_by` to divide the transactions when a person
    // leaves.
    const imported = importStatement(context.db, {
      userId: householdId,
      personId,
      accountId: account.id,
      isSavings: account.source === 'applesavings_csv',
      text: Buffer.from(content).toString(),
      overwriteExisting: input.overwriteExisting ?? false,
    });
    assignPayments({ ...userDayOf(context), userId: householdId });
    noticeLaterCharges(context);
    return imported;
  };
  return changeOnce(context, 'importAppleCardTransactions', request, work).result;
};

const resolvers: Resolvers = {
  User: { canLinkBankAccount: () => ({ allowed: true, showError: false }) },
  Mutation: {
    createNewLinkToken: newLinkToken,
    createUpdateLinkToken: updateLinkToken,
    plaidLinkCreate: createLink,
    plaidLinkUpdate: updateLink,
    // Changes nothing and only returns the viewer.
    plaidLinkIssueFollowed: (_, __, context) => ({
      viewer: viewerOf(context),
    }),
    // Stores no event, but still requires a household.
    createEventLog: (_, __, context) => {
      requireHousehold(context);
      return {};
    },
    createAppleCardAccount: (_, __, context) => appleAccount(context, 'appleCard'),
    createAppleAccount: (_, { input }, context) => appleAccount(context, input.appleAccountType),
    importAppleCardTransactions: importTransactions,
    requestBankSupport: (_, { input }, context) => {
      // The name is checked inside the callback, before the insert, so a missing name leaves no
      // report behind. The result isn't needed, as the response is empty.
      changeOnce(context, 'requestBankSupport', input, (householdId) => {
        const name = requireText('institutionName', input.institutionName);
        context.db
          .prepare('INSERT INTO data_reports (id, user_id, report, created_at) VALUES (?, ?, ?, ?)')
          .run(
            `report_${randomUUID()}`,
            householdId,
            JSON.stringify({ institutionName: name }),
            new Date().toISOString(),
          );
      });
      return {};
    },
  },
};

export default resolvers;
