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

/** A spreadsheet would run a text that begins like a formula. */
const text = (value: string | null | undefined): string =>
  `"${(value ?? '').replace(/^(?=[=+\-@\t\r])/, "'").replaceAll('"', '""')}"`;

/** Positive is money out. By digits, since a float would lose cents. */
const dollars = (cents: number): string =>
  `"${cents < 0 ? '-' : ''}${String(Math.abs(cents)).padStart(3, '0').replace(/\d\d$/, '.$&')}"`;

/** Banks call many accounts the same. */
function accountName(context: ServiceContext, row: TransactionRow): string | undefined {
  const account = accounts(context).get(row.account_id ?? '');
  if (!account?.number || account.custom_name) return account?.custom_name ?? account?.name;
  const { institution_id: id } = connections(context).get(account.master_account_id)!;
  return `${account.name} (${institutions(context).get(id)!.short_name} ${account.number})`;
}

/** Spreadsheets know the encoding by its mark alone. */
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
