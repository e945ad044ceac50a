/*
 * Renews the estimated worth of tracked assets once 14 days have passed, storing each non-null
 * result as a value dated today.
 */
import type { PassingTime } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { saveValue } from './assetChanges.ts';
import { addressOf, worthOn } from './estimates.ts';
import { valuesOf, type AssetRow } from './rows.ts';

const DAYS_BETWEEN_ESTIMATES = 14;

export default {
  onDay({ db, userId, today, context }) {
    // A null tracked_on never matches, so untracked assets are left out. On 2024-03-15 the cutoff
    // is 2024-03-01, inclusive.
    const due = db
      .prepare('UPDATE assets SET tracked_on = ? WHERE user_id = ? AND tracked_on <= ? RETURNING *')
      .all(today, userId, addDays(today, -DAYS_BETWEEN_ESTIMATES)) as unknown as AssetRow[];
    for (const home of due) {
      const cents = worthOn(addressOf(home)!, valuesOf(context, home.id).at(-1)!, today);
      // tracked_on has already moved to today, so an asset with a null estimate waits another 14
      // days.
      if (cents !== null) saveValue(context, home.id, today, cents, 'estimate');
    }
  },
} satisfies PassingTime;
