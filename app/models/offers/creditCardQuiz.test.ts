/*
 * Runs the same three benefits through each credit range and checks the order, ids and links of
 * the results.
 */
import { getCardResults, getResultId, type CreditRange } from './creditCardQuiz';

test.each<[CreditRange, string[]]>([
  [
    'excellent',
    ['cash_back_excellent 7068', 'balance_transfer_excellent 7069', 'travel_excellent 7070'],
  ],
  [
    'fair_good',
    ['cash_back_fair_good 7065', 'balance_transfer_fair_good 7066', 'travel_fair_good 7067'],
  ],
  ['low', ['credit_builder_low 7064']],
  ['not_sure', ['credit_builder_not_sure 7064']],
])(
  'a user who wants three benefits and has the credit range %s gets the results %j',
  (creditRange, expected) => {
    const results = getCardResults({
      desiredBenefits: ['cashback', 'debt_consolidation', 'travel'],
      creditRange,
    });
    // Joins the result id with the number after `lid=`, so one string such as `travel_excellent
    // 7070` covers both the name and the link.
    expect(
      results.map(
        (result) => `${getResultId(result, creditRange)} ${result.link?.split('/t?lid=')[1]}`,
      ),
    ).toEqual(expected);
  },
);
