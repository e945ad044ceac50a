/*
 * Checks the grouping, order, totals and date labels of the income sections in one pass, with a
 * fixed current date so that the result doesn't depend on the day of the run.
 */
import { DateTime } from 'luxon';
import { createRecentIncomeTransaction } from '~/models/budget/workflowRecords';
import { getIncomeSections } from './getIncomeSections';

test('income is grouped by month, newest first, and dates outside the current year include the year', () => {
  const pay = (id: string, state: { checked?: boolean; visible?: boolean; pending?: boolean }) =>
    createRecentIncomeTransaction({
      id,
      amount: -100_050,
      name: id,
      date: DateTime.fromISO(id),
      pending: false,
      ...state,
    });
  // Listed oldest first, while the sections come out newest first. January counts only the 8th,
  // because the 4th is deselected and the 9th is hidden: 100,050 cents, shown as $1,001. December
  // adds up two deposits to 200,100 cents, or $2,001.
  const records = [
    pay('2026-12-03', {}),
    pay('2026-12-31', {}),
    pay('2027-01-04', { checked: false }),
    pay('2027-01-08', { pending: true }),
    pay('2027-01-09', { visible: false }),
  ];
  const sections = getIncomeSections(
    Object.fromEntries(records.map((record) => [record.id, record])),
    DateTime.fromISO('2027-12-15'),
  );
  expect(
    sections.map(({ sectionHeader, contentRows }) => [
      sectionHeader.leftLabel,
      sectionHeader.rightLabel,
      ...contentRows.map(({ incomeDate }) => incomeDate),
    ]),
  ).toEqual([
    ['January', '$1,001 total', 'January 08 | Pending', 'January 04'],
    ['December', '$2,001 total', 'December 31, 2026', 'December 03, 2026'],
  ]);
});
