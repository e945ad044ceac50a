import type { ServiceContext } from '../../context.ts';
import { accounts, connections, institutions } from '../accounts/rows.ts';
import { categories } from '../categories/rows.ts';
import { tagsOfTransaction } from '../tags/tagsOfTransaction.ts';
import type { TransactionRow } from '../transactions/rows.ts';

const HEADER = [
  'Date',
  'Name',
  'Statement Description',
  'Amount',
  'Category',
  'Account',
  'Tags',
  'Note',
  'Ignored From',
  'Tax Deductible',
];

/** Quotes a cell. The added apostrophe keeps spreadsheets from running the text as a formula. */
const text = (value: string | null | undefined): string =>
  `"${(value ?? '').replace(/^(?=[=+\-@\t\r])/, "'").replaceAll('"', '""')}"`;

/** Formats cents as dollars. For example, `1250` becomes `"12.50"`, and `5` becomes `"0.05"`. */
const dollars = (cents: number): string =>
  `"${cents < 0 ? '-' : ''}${String(Math.abs(cents)).padStart(3, '0').replace(/\d\d$/, '.$&')}"`;

/** Adds the bank and the account number, because many accounts have the same name. */
function accountName(context: ServiceContext, row: TransactionRow): string | undefined {
  const account = accounts(context).get(row.account_id ?? '');
  if (!account?.number || account.custom_name) return account?.custom_name ?? account?.name;
  const { institution_id: id } = connections(context).get(account.master_account_id)!;
  return `${account.name} (${institutions(context).get(id)!.short_name} ${account.number})`;
}

/** A byte order mark, because spreadsheets do not recognize UTF-8 without it. */
const ENCODING = '\uFEFF';

export function writeCsv(context: ServiceContext, rows: TransactionRow[]): string {
  const lines = rows.map((row) => [
    text(row.date),
    text(row.custom_name ?? row.clean_name),
    text(row.bank_name),
    dollars(row.amount),
    text(categories(context).get(row.category_id)?.label),
    text(accountName(context, row)),
    text(
      tagsOfTransaction(context, row.id)
        .map(({ name }) => name)
        .join(', '),
    ),
    text(row.note),
    text(row.ignored_from),
    text(row.tax_deductible ? 'yes' : 'no'),
  ]);
  const table = [HEADER.map(text), ...lines].map((cells) => `${cells.join(',')}\r\n`);
  return ENCODING + table.join('');
}
