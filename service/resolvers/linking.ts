import { randomUUID } from 'node:crypto';
import { requireUser, type ServiceContext } from '../context.ts';
import { createHousehold } from '../data/createHousehold.ts';
import { addDays } from '../data/days.ts';
import { importStatement } from '../data/importStatement.ts';
import { institutionId } from '../data/institutions.ts';
import { repairConnection } from '../data/repairConnection.ts';
import type { Resolvers } from '../schema.ts';
import { requireText } from '../validation.ts';
import { change, refuse, requireFound } from './support/change.ts';
import { accounts, connections, institutions, type InstitutionRow } from './support/rows.ts';

type Input<Fields> = { input: Fields };

/** How far back a bank delivers when it is linked. */
const HISTORY_DAYS = 90;

const isReachable = ({ status }: InstitutionRow & { status?: string }) => status !== 'down';

function linkToken(context: ServiceContext) {
  requireUser(context);
  return { linkToken: `link-local-${randomUUID()}` };
}

interface LinkMetadata {
  institution?: { id?: string; institution_id?: string; name?: string } | null;
}

/** Banks are named by their own id, by that of the link provider, or at least by name. */
function findInstitution(context: ServiceContext, metadata: unknown): InstitutionRow {
  const { institution } = (metadata ?? {}) as LinkMetadata;
  const names = [institution?.id, institution?.institution_id, institution?.name];
  const found = [...institutions(context).values()].find((row) => {
    const { plaid_institution_id: plaidId } = row as InstitutionRow & {
      plaid_institution_id: string;
    };
    return [row.id, plaidId, row.name].some((name) => names.includes(name));
  });
  return requireFound(found, 'metadata');
}

function createLink(
  _: unknown,
  { input }: Input<{ publicToken: string; metadata?: unknown }>,
  context: ServiceContext,
) {
  const name = randomUUID().slice(0, 8);
  const result = change(context, (userId) => {
    requireText('publicToken', input.publicToken);
    const institution = findInstitution(context, input.metadata);
    if (!isReachable(institution)) refuse('metadata', `${institution.name} can’t be reached`);
    const isFirst = connections(context).size === 0;
    const today = context.now().toISODate()!;
    const key = institution.id.replace('institution_', '');
    createHousehold(context.db, {
      id: name,
      userId,
      plan: { kind: 'measured', busyness: 1, institution: key },
      from: addDays(today, -HISTORY_DAYS),
      today,
    });
    const id = `connection_${name}_${key}`;
    context.db
      .prepare('UPDATE master_accounts SET last_fetch = ?, created_at = ? WHERE id = ?')
      .run(context.now().toUTC().toISO(), context.now().toUTC().toISO()!, id);
    return { id, isFirst, userId };
  });
  return {
    isFirstTimeLinkForUser: result.isFirst,
    masterAccount: connections(context).get(result.id),
    viewer: { id: result.userId },
  };
}

function updateLink(
  _: unknown,
  { input }: Input<{ masterAccountId: string }>,
  context: ServiceContext,
) {
  const id = input.masterAccountId;
  change(context, (userId) => {
    const connection = requireFound(connections(context).get(id), 'masterAccountId');
    if (connection.meta_status === 'requires_attention') {
      repairConnection(context.db, userId, id, context.now().toISODate()!);
    }
    context.db
      .prepare('UPDATE master_accounts SET last_fetch = ? WHERE id = ?')
      .run(context.now().toUTC().toISO(), id);
  });
  return { masterAccount: connections(context).get(id) };
}

/** There is one Apple account of each kind: asking again answers the same. */
function appleAccount(context: ServiceContext, type: 'appleCard' | 'appleSavings') {
  const isCard = type === 'appleCard';
  const source = isCard ? 'applecard_csv' : 'applesavings_csv';
  const id = change(context, (userId) => {
    const existing = [...accounts(context).values()].find((account) => account.source === source);
    if (existing) return existing.id;
    const now = context.now().toUTC().toISO()!;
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
    if (!account.source.endsWith('_csv')) refuse('accountId', 'This account takes no statements');
    const file = context.db
      .prepare(
        `SELECT content FROM uploads WHERE user_id = ? AND (file_name = ? OR key = ?)
         ORDER BY created_at DESC`,
      )
      .get(userId, input.fileId, input.fileId);
    const content = requireFound(file, 'fileId')['content'] as Uint8Array;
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
    createNewLinkToken: (_: unknown, __: unknown, context: ServiceContext) => ({
      newTokenResponse: linkToken(context),
    }),
    createUpdateLinkToken: (
      _: unknown,
      { input }: Input<{ masterAccountId: string }>,
      context: ServiceContext,
    ) => {
      requireFound(connections(context).get(input.masterAccountId), 'masterAccountId');
      return { updateTokenResponse: linkToken(context) };
    },
    plaidLinkCreate: createLink,
    plaidLinkUpdate: updateLink,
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
