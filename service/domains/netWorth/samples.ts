import type { Samples, UserDay } from '../../domain.ts';
import { householdKeys } from '../../household/householdKeys.ts';
import { addMonths } from '../../support/days.ts';
import { saveSetting } from '../../support/settings.ts';
import { creditFileOf, hashOf } from '../credit/creditFile.ts';
import { addAsset, saveValue } from './assetChanges.ts';
import { associate } from './associations.ts';
import { addDebt } from './debtChanges.ts';

function sam({ db, userId, today, context }: UserDay): void {
  // As old as the banks' history, so that the chart doesn't begin with these alone.
  const first = db
    .prepare('SELECT min(date) AS day FROM account_balances WHERE account_id = ?')
    .get(householdKeys('sam').account('checking'))!['day'] as string;
  saveSetting(context, 'grow_activated', 'on');

  const car = addAsset(context, {
    name: 'Family Car',
    type: 'vehicle',
    purchaseDate: first,
    originalValueCents: 2_480_000,
  });
  saveValue(context, car, addMonths(today, -7), 2_290_000);
  saveValue(context, car, addMonths(today, -2), 2_150_000);
  db.prepare('INSERT INTO asset_loans VALUES (?, ?)').run(
    householdKeys('sam').account('car_loan'),
    car,
  );

  const boat = addAsset(context, {
    name: 'Sailboat',
    type: 'boat',
    purchaseDate: first,
    originalValueCents: 920_000,
  });
  saveValue(context, boat, addMonths(today, -4), 860_000);

  const loan = addDebt(
    context,
    {
      name: 'Graduate Loan',
      type: 'student',
      startDate: first,
      initialBalanceCents: 1_200_000,
      currentBalanceCents: 845_000,
      apr: 6.08,
    },
    householdKeys('sam').account('graduate_loan'),
  );
  const saveBalance = db.prepare(
    `INSERT INTO account_balances (account_id, date, balance, source) VALUES (?, ?, ?, 'manual')`,
  );
  for (let months = 1; months <= 11; months += 1)
    saveBalance.run(loan, addMonths(today, -months), 845_000 + months * 25_000);

  for (const type of ['plan_529', 'jewelry']) {
    db.prepare('INSERT INTO potential_assets VALUES (?, ?, ?)').run(
      `suggestion_sam_${type}`,
      userId,
      type,
    );
  }
}

function credit({ context }: UserDay): void {
  saveSetting(context, 'grow_activated', 'on');
  const loan = creditFileOf(context).accounts.find(({ type }) => type === 'Education Loan')!;
  associate(context, hashOf(loan), 'skipped');
}

export default { after: ['credit'], additions: { sam, credit } } satisfies Samples;
