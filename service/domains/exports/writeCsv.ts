import type { ServiceContext } from '../../context.ts';
import { accounts } from '../accounts/rows.ts';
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

export function writeCsv(context: ServiceContext, rows: TransactionRow[]): string {
  const lines = rows.map((row) => {
    const account = accounts(context).get(row.account_id ?? '');
    return [
      text(row.date),
      text(row.custom_name ?? row.clean_name),
      text(row.bank_name),
      dollars(row.amount),
      text(categories(context).get(row.category_id)?.label),
      text(account?.custom_name ?? account?.name),
      text(
        tagsOfTransaction(context, row.id)
          .map(({ name }) => name)
          .join(', '),
      ),
      text(row.note),
      text(row.ignored_from),
      text(row.tax_deductible ? 'yes' : 'no'),
    ];
  });
  return [HEADER.map(text), ...lines].map((cells) => `${cells.join(',')}\r\n`).join('');
}
