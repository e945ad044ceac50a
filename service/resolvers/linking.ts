/*
 * Links banks and Apple accounts to a user and imports statements. Linking takes two steps: a
 * sealed link token says who links which institution, and the public token that comes back after
 * the sign-in is read to learn what was chosen. A new link creates a connection, while an update
 * keeps its id. Apple accounts have no sign-in; they are created directly and filled from uploaded
 * statements. The writes run inside `change`, which hands the user id to its callback.
 */
import { randomUUID } from 'node:crypto';
import { requireUser, ServiceError, type ServiceContext } from '../context.ts';
import { linkBank } from '../data/bankLinks.ts';
import { importStatement } from '../data/importStatement.ts';
import { institutionId } from '../data/institutions.ts';
import { readPublicToken, sealLinkToken } from '../data/linkTokens.ts';
import { repairConnection } from '../data/repairConnection.ts';
import type { Resolvers } from '../schema.ts';
import { change, refuse, requireFound } from './support/change.ts';
import { accounts, connections, institutions } from './support/rows.ts';

type Input<Fields> = { input: Fields };

interface LinkTokenInput {
  institutionId?: string | null;
  colorSchemeSetting?: string | null;
}

function newLinkToken(_: unknown, { input }: Input<LinkTokenInput>, context: ServiceContext) {
  const userId = requireUser(context);
  // Accepts either of the two ids that an institution row carries.
  const institution = [...institutions(context).values()].find((row) =>
    [row.id, row.plaid_institution_id].includes(input.institutionId ?? ''),
  );
  // The institution is optional. An id that was given but matches nothing is refused, while no id
  // leads to a token with a null institution.
  if (input.institutionId) requireFound(institution, 'institutionId');
  // A null `masterAccountId` marks the token as one for a new connection. `updateLinkToken` seals
  // the id of an existing one instead.
  const linkToken = sealLinkToken(context.db, {
    userId,
    institutionId: institution?.id ?? null,
    masterAccountId: null,
    isDark: input.colorSchemeSetting === 'dark',
  });
  return { newTokenResponse: { linkToken } };
}

function updateLinkToken(
  _: unknown,
  {
    input,
  }: Input<
    LinkTokenInput & { masterAccountId: string; updateInstitutionConnectPurpose?: string | null }
  >,
  context: ServiceContext,
) {
  const userId = requireUser(context);
  const connection = requireFound(
    connections(context).get(input.masterAccountId),
    'masterAccountId',
  );
  const purpose = input.updateInstitutionConnectPurpose;
  // A connection that already works needs no new sign-in, so the client gets an error code instead
  // of a token.
  if (purpose === 'reconnect' && connection.meta_status === 'ok') {
    throw new ServiceError('ITEM_ACCESS_RESTORED', 'This connection works again');
  }
  // The new institution is used only for a migration, and only if the connection has one. In all
  // other cases the token names the current institution.
  const linkToken = sealLinkToken(context.db, {
    userId,
    institutionId:
      (purpose === 'institution_migration' && connection.new_institution_id) ||
      connection.institution_id,
    masterAccountId: connection.id,
    isDark: input.colorSchemeSetting === 'dark',
  });
  return { updateTokenResponse: { linkToken } };
}

/** Only who has signed in to the bank may read from it. */
function requireLogin(context: ServiceContext, userId: string, token: string | null | undefined) {
  const login = readPublicToken(context.db, token ?? '');
  // A sign-in of another user is treated like a missing one, so the answer does not tell them
  // apart.
  return requireFound(login?.userId === userId ? login : null, 'publicToken');
}

function createLink(
  _: unknown,
  { input }: Input<{ publicToken: string }>,
  context: ServiceContext,
) {
  const result = change(context, (userId) => {
    const login = requireLogin(context, userId, input.publicToken);
    // Must be counted before `linkBank` adds the connection, or the first link would no longer
    // look like the first.
    const isFirst = connections(context).size === 0;
    return { id: linkBank(context.db, login, context.now()), isFirst, userId };
  });
  return {
    isFirstTimeLinkForUser: result.isFirst,
    masterAccount: connections(context).get(result.id),
    viewer: { id: result.userId },
  };
}

function updateLink(
  _: unknown,
  { input }: Input<{ masterAccountId: string; publicToken?: string | null }>,
  context: ServiceContext,
) {
  const id = input.masterAccountId;
  change(context, (userId) => {
    const connection = requireFound(connections(context).get(id), 'masterAccountId');
    const login = requireLogin(context, userId, input.publicToken);
    // The sign-in must have been made for this very connection. One for a new link, with a null
    // `masterAccountId`, is refused too.
    if (login.masterAccountId !== id) refuse('publicToken', 'This sign-in is for another account');
    // Only a connection that requires attention is repaired. For the others, the update below is
    // the only change.
    if (connection.meta_status === 'requires_attention') {
      repairConnection(context.db, userId, id, context.now().toISODate()!);
    }
    // The institution of the sign-in becomes the current one, and clearing `new_institution_id`
    // ends a pending migration. The condition needs no user id, because the connection was found
    // among the user's own above.
    context.db
      .prepare(
        `UPDATE master_accounts SET institution_id = ?, new_institution_id = NULL, last_fetch = ?
         WHERE id = ?`,
      )
      .run(login.institutionId, context.now().toUTC().toISO(), id);
  });
  // Looks the connection up again, because the row read inside `change` still has the old values.
  return { masterAccount: connections(context).get(id) };
}

/** There is one Apple account of each kind: asking again answers the same. */
function appleAccount(context: ServiceContext, type: 'appleCard' | 'appleSavings') {
  const isCard = type === 'appleCard';
  const source = isCard ? 'applecard_csv' : 'applesavings_csv';
  const id = change(context, (userId) => {
    // The source identifies the kind of account, so a second request returns the id of the first
    // account and inserts nothing.
    const existing = [...accounts(context).values()].find((account) => account.source === source);
    if (existing) return existing.id;
    const now = context.now().toUTC().toISO()!;
    // Both rows share this part of their ids, for example `connection_1a2b3c4d` and
    // `account_1a2b3c4d`. The words before it matter: the `node` query uses them to choose where
    // to look.
    const name = randomUUID().slice(0, 8);
    context.db
      .prepare(
        `INSERT INTO master_accounts (id, user_id, institution_id, status, meta_status, source,
           attributes, created_at) VALUES (?, ?, ?, 'ok', 'ok', ?, '["active"]', ?)`,
      )
      .run(
        `connection_${name}`,
        userId,
        institutionId(isCard ? 'apple_card' : 'apple_savings'),
        source,
        now,
      );
    // Comes second because it refers to the connection inserted above. The balance starts at 0, as
    // no statement has been imported yet.
    context.db
      .prepare(
        `INSERT INTO accounts (id, user_id, master_account_id, name, category, custom_type, source,
           balance, position, created_at) VALUES (?, ?, ?, ?, ?, ?, ?, 0, 50, ?)`,
      )
      .run(
        `account_${name}`,
        userId,
        `connection_${name}`,
        isCard ? 'Apple Card' : 'Apple Savings',
        isCard ? 'credit' : 'cash',
        isCard ? 'credit' : 'saving',
        source,
        now,
      );
    return `account_${name}`;
  });
  return { account: accounts(context).get(id) };
}

function importTransactions(
  _: unknown,
  { input }: Input<{ accountId: string; fileId: string; overwriteExisting?: boolean | null }>,
  context: ServiceContext,
) {
  return change(context, (userId) => {
    const account = requireFound(accounts(context).get(input.accountId), 'accountId');
    // Only accounts with a source such as `applecard_csv` take statements. Accounts linked through
    // a bank are refused.
    if (!account.source.endsWith('_csv')) refuse('accountId', 'This account takes no statements');
    // `fileId` may be the name or the key of an upload. If several uploads have the same name, the
    // newest is used. The user id keeps the search to the user's own files.
    const file = context.db
      .prepare(
        `SELECT content FROM uploads WHERE user_id = ? AND (file_name = ? OR key = ?)
         ORDER BY created_at DESC`,
      )
      .get(userId, input.fileId, input.fileId);
    const content = requireFound(file, 'fileId')['content'] as Uint8Array;
    // The source also tells the importer which of the two kinds of statement to read. Without an
    // explicit choice, existing transactions are not overwritten.
    return importStatement(context.db, {
      userId,
      accountId: account.id,
      isSavings: account.source === 'applesavings_csv',
      text: Buffer.from(content).toString(),
      overwriteExisting: input.overwriteExisting ?? false,
    });
  });
}

const resolvers: Resolvers = {
  Mutation: {
    createNewLinkToken: newLinkToken,
    createUpdateLinkToken: updateLinkToken,
    plaidLinkCreate: createLink,
    plaidLinkUpdate: updateLink,
    // Stores nothing and only checks that a user is signed in, as does `createEventLog`.
    plaidLinkIssueFollowed: (_: unknown, __: unknown, context: ServiceContext) => ({
      viewer: { id: requireUser(context) },
    }),
    createEventLog: (_: unknown, __: unknown, context: ServiceContext) => {
      requireUser(context);
      return {};
    },
    createAppleCardAccount: (_: unknown, __: unknown, context: ServiceContext) =>
      appleAccount(context, 'appleCard'),
    createAppleAccount: (
      _: unknown,
      { input }: Input<{ appleAccountType: 'appleCard' | 'appleSavings' }>,
      context: ServiceContext,
    ) => appleAccount(context, input.appleAccountType),
    importAppleCardTransactions: importTransactions,
  },
};

export default resolvers;
