import type { PassingTime } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { saveValue } from './assetChanges.ts';
import { addressOf, estimateOf } from './estimates.ts';
import type { AssetRow } from './rows.ts';

const DAYS_BETWEEN_ESTIMATES = 14;

export default {
  onDay({ db, userId, today, context }) {
    const due = db
      .prepare('UPDATE assets SET tracked_on = ? WHERE user_id = ? AND tracked_on <= ? RETURNING *')
      .all(today, userId, addDays(today, -DAYS_BETWEEN_ESTIMATES)) as unknown as AssetRow[];
    for (const home of due) {
      const dollars = estimateOf(addressOf(home)!, today);
      if (dollars !== null) saveValue(context, home.id, today, dollars * 100, 'estimate');
    }
  },
} satisfies PassingTime;
