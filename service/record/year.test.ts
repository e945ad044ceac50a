import { FIRST_DAY, startIdRange, setDay } from '../fixedClockAndIds.ts';
import { prepareSam } from '../access/ownValues.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { addMonths } from '../support/days.ts';
import { watchRows } from './changedRows.ts';
import { describeMail } from './describeMail.ts';
import { keepRecord } from './keepRecord.ts';
import { summarizeRows } from './summarizeRows.ts';

// Records the changes of 13 months, because some events repeat only after a long time. For example,
// some bills are negotiated again every year.

const USERS = ['sam', 'protected'];
const MONTHS = 13;

const { db, contextOf, moveTo, mail } = openTestHousehold(FIRST_DAY);
const { write, compare } = keepRecord('days');
for (const user of USERS) contextOf(user);
prepareSam(contextOf('sam'), startIdRange);
// Protected bills are negotiated again a year after their last negotiation ended. Moves these ends
// a year back, so that the recorded 13 months include two more negotiations.
db.exec(
  `UPDATE negotiation_tickets SET is_protected = 1, ended_on = date(ended_on, '-1 year')
   WHERE ended_on IS NOT NULL`,
);
const rowsSince = watchRows(db);
mail.splice(0);

for (let month = 1; month <= MONTHS; month += 1) {
  const day = addMonths(FIRST_DAY, month);
  setDay(day);
  moveTo(day);
  for (const user of USERS) {
    startIdRange(`${user} ${day}`);
    contextOf(user);
    const lines = [...summarizeRows(rowsSince()), ...mail.splice(0).map(describeMail)];
    write('year', [`${user} until ${day}`, ...lines].join('\n  '));
  }
}
compare();
