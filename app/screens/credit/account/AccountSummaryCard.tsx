/*
 * Sums up an account in sentences about its age, payments and utilization, next to an overall
 * assessment. The figures come from a single assessment call; the helpers here turn each into a
 * text. A closed account keeps just the payments item, in the past tense and without advice.
 */
import type { Duration } from 'luxon';
import { isOpen } from '~/models/credit/accountCategories';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { inYears, spellOutDuration } from '~/models/credit/durations';
import { getAccountAssessment } from '~/models/credit/grades/getAccountAssessment';
import { pluralize } from '~/utilities/text/pluralize';
import { Emphasis } from '../Emphasis';
import { SummaryCard } from '../kit/SummaryCard';

/**
 * Mentions the rank only if the age agrees with it. An account with rank 0.25 is among the older
 * half, but at 1.5 years it is too young to be praised as old, so the sentence just ends.
 */
function describeAge(age: Duration, ageRank: number) {
  const isOlder = ageRank < 0.5;
  const fits = isOlder ? inYears(age) >= 2 : inYears(age) <= 2;
  const rank = isOlder
    ? ' and is one of your older accounts. Keep this account around.'
    : ' and is one of your newer accounts.';
  return (
    <>
      This account is <Emphasis>{spellOutDuration(age)}</Emphasis> old{fits ? rank : '.'}
    </>
  );
}

/**
 * A count of 0 selects the praise, and other counts the warning. For 3 the text is “3
 * delinquencies”.
 */
function describePayments(count: number, isInUse: boolean) {
  const late = count
    ? `${count} ${pluralize(count, 'delinquency', 'delinquencies')}`
    : 'no deliquencies';
  const advice = count
    ? ' Prevent those to improve your score.'
    : ' Keep paying on time to maintain this good record.';
  return (
    <>
      {isInUse ? 'You’ve' : 'You'} had <Emphasis>{late}</Emphasis> on this account.
      {isInUse && advice}
    </>
  );
}

/**
 * Expects a rounded percentage. Exactly 30 already gets the advice to lower it.
 */
const describeUtilization = (percent: number) =>
  percent < 30 ? (
    <>
      Nice work, your utilization is <Emphasis>{percent}%</Emphasis>. Keep it below 30% to optimize
      your score.
    </>
  ) : (
    <>
      Your utilization is at <Emphasis>{percent}%</Emphasis>. Try to get this below 30% to improve
      your score.
    </>
  );

export function AccountSummaryCard({
  account,
  ageRank,
}: {
  account: CreditAccount;
  ageRank: number;
}) {
  const { age, delinquentCount, utilizationProportion, overallAssessment } =
    getAccountAssessment(account);
  const isInUse = isOpen(account);
  // A missing proportion becomes NaN, which the `isFinite` check below turns into no item at all.
  // A proportion of 0 is finite and still shows 0%. Rounding comes first: 0.296 becomes 30 and is
  // no longer “below 30%”.
  const percent = Math.round(100 * (utilizationProportion ?? NaN));
  return (
    <SummaryCard
      assessment={overallAssessment}
      listItems={[
        isInUse && age && { label: 'Age', description: describeAge(age, ageRank) },
        { label: 'Payments', description: describePayments(delinquentCount, isInUse) },
        isInUse &&
          Number.isFinite(percent) && {
            label: 'Utilization',
            description: describeUtilization(percent),
          },
      ]}
    />
  );
}
