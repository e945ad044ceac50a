/*
 * Turns a filtered transaction list into a CSV file and mails the household a link to it. The
 * pages are read and the CSV is written first, then `changeOnce` decides whether the file is
 * saved. The plain token goes only into the mailed link, while the table gets its digest, which
 * `findExport` computes again when the link is opened.
 */
import { digest, newSecret } from '../../auth/secrets.ts';
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type {
  MutationResolvers,
  Resolvers,
  SubmitExportRequestInput,
} from '../../schema.generated.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import type { TransactionRow } from '../transactions/rows.ts';
import type { TransactionFilter } from '../transactions/transactionFilter.ts';
import { filteredPage } from '../transactions/transactionPage.ts';
import { writeCsv } from './writeCsv.ts';

const LIFETIME = { days: 7 };

function readAll(context: ServiceContext, input: SubmitExportRequestInput): TransactionRow[] {
  const filter: TransactionFilter = {
    accountIds: input.accountNodeIds,
    transactionCategoryIds: input.transactionCategoryNodeIds,
    transactionTagIds: input.transactionTagNodeIds,
    gteDate: input.dateStart,
    ltDate: input.dateEnd,
    gteAmount: input.minAmountCents,
    ltAmount: input.maxAmountCents,
    metaCategory: input.metaCategory,
    query: input.searchTerm,
    transactionFilterType: input.transactionFilterType,
  };
  // Read the pages of the transaction list, so that the file always matches the list.
  const rows: TransactionRow[] = [];
  // A null cursor asks for the first page, and the loop runs at least once. Every page must use
  // the same filter and order, because the cursor continues from the previous page.
  let after: string | null = null;
  do {
    const { edges, pageInfo } = filteredPage(context, filter, { order: input.order, after });
    rows.push(...edges.map(({ node }) => node));
    after = pageInfo.hasNextPage ? pageInfo.endCursor : null;
  } while (after);
  return rows;
}

const submitExportRequest: MutationResolvers['submitExportRequest'] = (_, { input }, context) => {
  const { db } = context;
  const token = newSecret();
  const content = writeCsv(context, readAll(context, input));
  const save = (householdId: string) => {
    // This removes expired files of every household, not just this one. A file expiring at this
    // exact millisecond stays for now, but `findExport` already rejects it.
    db.prepare('DELETE FROM transaction_exports WHERE expires_at < ?').run(
      context.now().toMillis(),
    );
    db.prepare('INSERT INTO transaction_exports VALUES (?, ?, ?, ?)').run(
      digest(token),
      householdId,
      content,
      context.now().plus(LIFETIME).toMillis(),
    );
    return digest(token);
  };
  // A saved file counts as current only while its row exists with exactly the same content, so a
  // changed transaction makes it outdated.
  const isUpToDate = (file: string) =>
    db
      .prepare('SELECT 1 FROM transaction_exports WHERE token_digest = ? AND content = ?')
      .get(file, content) !== undefined;
  const { isRepeat } = changeOnce(context, 'submitExportRequest', input, save, isUpToDate);
  // A repeat sends no mail. This call's fresh token belongs to no earlier file, and a stored
  // digest cannot be turned back into a link.
  if (!isRepeat) {
    const primary = db
      .prepare('SELECT email FROM users WHERE id = ?')
      .get(requireHousehold(context))!;
    const link = `${context.address}/exports/${token}`;
    context.sendMail({
      to: primary['email'] as string,
      subject: 'Your transactions are ready',
      text: `Download your transactions within ${LIFETIME.days} days: ${link}`,
      link,
    });
  }
  return { clientMutationId: input.clientMutationId };
};

const resolvers: Resolvers = { Mutation: { submitExportRequest } };

export default resolvers;
