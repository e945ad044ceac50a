/*
 * Tests the dashboard's functions, from the order of cards and the layout of messages to the texts
 * for spending, paydays, charges and savings. Two helpers build the cards and the stored settings
 * that the merge tests combine. Amounts go in as cents. The carousel and payday tests pass a fixed
 * current time, while the test of upcoming charges builds its dates from the clock.
 */
import { DateTime } from 'luxon';
import { getPaydayLabel, getSpendState } from './currentSpend';
import {
  floorByFiftyDollars,
  formatCurrencyForAnnualProjection,
} from './formatCurrencyForAnnualProjection';
import { getActiveCardIndex } from './getActiveCardIndex';
import { layOutColumn } from './layOutColumn';
import { mergeUserCardsWithSystemCards } from './mergeUserCardsWithSystemCards';
import { mergeUserSwipeyCardsWithSystemSwipeyCards } from './mergeUserSwipeyCardsWithSystemSwipeyCards';
import { SwipeyCardsType } from './SwipeyCardsType';
import { filterVisibleItems, formatChargeAmount } from './upcomingCharges';

const cardsOf = (types: string) => types.split('').map((cardType) => ({ cardType }));
const stored = <Entry extends { cardType: string }>(...entries: Entry[]) =>
  Object.fromEntries(entries.map((entry) => [entry.cardType, entry]));

test('a new dashboard card keeps its place among the cards that the user has arranged', () => {
  const merged = mergeUserCardsWithSystemCards({
    sortedSystemCards: cardsOf('ABCD'),
    userCardsMap: stored(
      { cardType: 'A', position: 3 },
      { cardType: 'gone', position: 1 },
      { cardType: 'C', position: 0 },
      { cardType: 'D', position: 2 },
    ),
    isLimitedDashboardCohort: false,
  });
  // By position, the known cards are C, D, A, and they fill the slots of A, C and D in turn. B has
  // no stored position and stays second. `gone` is not a system card, so it is dropped.
  expect(merged.map(({ cardType }) => cardType).join('')).toBe('CBDA');
  expect(merged.every(({ isEnabled }) => isEnabled)).toBe(true);
});

// The stored card is off in each case. It turns on only when `hasRendered` is exactly false and
// the dashboard is not limited; undefined is not enough.
test.each([
  [false, false, true],
  [false, true, false],
  [true, false, false],
  [undefined, false, false],
])(
  'dashboard cards are enabled automatically only if they were disabled for new users (case %#)',
  (hasRendered, isLimited, isOn) => {
    const [card] = mergeUserCardsWithSystemCards({
      sortedSystemCards: cardsOf('A'),
      userCardsMap: stored({ cardType: 'A', isEnabled: false, hasRendered }),
      isLimitedDashboardCohort: isLimited,
    });
    expect(card?.isEnabled).toBe(isOn);
  },
);

test.each([
  ['ABC', 'B off, A on, C on'],
  ['B', 'B on'],
])(
  'a carousel card that the user turned off stays off, unless it is the only card (cards: %s)',
  (offered, expected) => {
    // B has position 0, so it takes A's slot and A moves to B's. C has no entry and is on by
    // default.
    const merged = mergeUserSwipeyCardsWithSystemSwipeyCards({
      systemSwipeyCards: cardsOf(offered),
      userSwipeyCardsMap: stored(
        { cardType: 'B', isEnabled: false, position: 0 },
        { cardType: 'A', isEnabled: true, position: 1 },
      ),
    });
    expect(
      merged.map((card) => `${card.cardType} ${card.isEnabled ? 'on' : 'off'}`).join(', '),
    ).toBe(expected);
  },
);

// Cards: `+` had content on the last visit, `-` had none, and `?` is new. Result: `L` is a card
// with a loader, `c` is a card without one, and a number is a place for a message.
test.each([
  ['???', false, 'LLL'],
  ['+-++', false, 'LcLc'],
  ['+-+', true, 'L1cL23456'],
  ['+++++++', true, 'L1L2c3c4c5c6c'],
])(
  'the first loaders and messages go to dashboard cards that had content on the last visit (%s)',
  (marks, hasViewer, expected) => {
    const cards = marks
      .split('')
      .map((mark) => ({ hasRendered: mark === '?' ? undefined : mark === '+' }));
    // For example, `+-+` gives loaders to cards 1 and 3, puts places 1 and 2 after them, and
    // leaves 3 to 6 at the end.
    const column = layOutColumn(cards, hasViewer).map((item) => {
      if ('placement' in item) return item.placement.replace('Dashboard_', '');
      return item.showLoader ? 'L' : 'c';
    });
    expect(column.join('')).toBe(expected);
  },
);

test.each([
  [true, '2027-03-08', undefined, 2, 0],
  [true, '2027-03-07', true, 2, 1],
  [true, '2027-03-07', false, 2, 0],
  [true, null, undefined, 2, undefined],
  [false, null, undefined, 2, 2],
  [false, null, undefined, 3, 0],
])(
  'if there is a summary of last week, the carousel opens with it until it is completed (case %#)',
  (hasStreaks, streakCompletedDate, hasReplay, left, expected) => {
    // Streaks must not come first here: at index 1, opening with the replay differs from the
    // default of 0.
    const types = [SwipeyCardsType.currentSpend, SwipeyCardsType.streaks, SwipeyCardsType.netWorth];
    const memory = { hasStreaks, streakCompletedDate, currentSwipeyCardIndex: left, hasReplay };
    // This time is a Sunday night, and Luxon's weeks start on Monday, so March 8 is in the same
    // week and March 7 in the week before.
    expect(getActiveCardIndex(types, memory, DateTime.fromISO('2027-03-14T23:00'))).toBe(expected);
  },
);

// In this zone, March 14 has 23 hours and November 7 has 25, so the expected numbers are calendar
// days, not blocks of 24 hours: the 23.5 hours from March 13 at 23:30 to March 15 still count as 2
// days.
test.each([
  ['2027-03-10T23:59', '2027-03-10', 'Payday is today!'],
  ['2027-03-10T00:00', '2027-03-11', 'Payday in 1 day'],
  ['2027-03-13T23:30', '2027-03-15', 'Payday in 2 days'],
  ['2027-11-07T00:00', '2027-11-08', 'Payday in 1 day'],
  ['2027-03-10T00:00', '2027-03-09', null],
])('at %s, the label for a payday on %s is %j', (now, payday, expected) => {
  expect(getPaydayLabel(payday, DateTime.fromISO(now, { zone: 'America/Chicago' }))).toBe(expected);
});

test.each([
  [50_000, 8800, '$412 above\nlast month'],
  [-1000, 40_200, '$412 below\nlast month'],
  [500, 500, 'Same as\nlast month'],
])('spending %i cents this month and %i last month shows %j', (current, previous, message) => {
  expect(getSpendState(current, previous).message).toBe(message);
});

test('the next five charges are always listed, and later ones only within a week', () => {
  // `filterVisibleItems` takes no current time, so the dates must be relative to the real one.
  const items = [1, 2, 3, 4, 30, 9, 7].map((days) => ({
    days,
    chargeDate: DateTime.local().plus({ days }).toISODate(),
  }));
  // 30 stays because it is fifth, 9 is dropped, and 7 still counts as within the week.
  expect(filterVisibleItems(items).map(({ days }) => days)).toEqual([1, 2, 3, 4, 30, 7]);
});

test.each([
  [9999, false, '$99.99'],
  [-10_000, true, '~$100'],
  [null, true, ''],
])(
  'a charge of %s cents is shown as an approximate amount only if it fluctuates',
  (amount, fluctuates, text) => {
    expect(formatChargeAmount(amount, fluctuates)).toBe(text);
  },
);

// 412 × 12 is 4,944 cents, which rounds to $49, below the $50 limit. 415 × 12 is 4,980 cents,
// which rounds up to $50.
test.each([
  [412, 'up to $50', 0],
  [415, 'approximately $50', 50],
  [10_625, 'approximately $1,275', 1250],
])(
  'savings of %i cents a month are shown as %s a year, and reported to analytics as $%i',
  (monthly, text, forecast) => {
    const projection = formatCurrencyForAnnualProjection(monthly);
    expect(projection.formattedAnnualProjectionText).toBe(text);
    expect(floorByFiftyDollars(projection.annualProjectionCents)).toBe(forecast);
  },
);
