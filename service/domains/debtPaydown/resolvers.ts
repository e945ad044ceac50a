/*
 * Answers the debt paydown queries on users and the minimum payment query on accounts. Progress
 * and monthly details come from the current plan, worked out one month at a time by monthDetails,
 * and are null without such a plan. Whether a plan was ever created also counts deleted ones.
 */
import { todayOf } from '../../context.ts';
import type { Resolvers, UserResolvers } from '../../schema.generated.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { householdSettings } from '../../support/settings.ts';
import { requireDay } from '../../validation.ts';
import { minimumPayment } from '../accounts/minimumPayment.ts';
import { accounts } from '../accounts/rows.ts';
import { ENTITLEMENT_SETTING } from '../recurring/cards.ts';
import { monthDetails } from './monthDetails.ts';
import { allPlans, currentPlan } from './plans.ts';

const history: UserResolvers['debtPaydownHistoricalProgress'] = (_, __, context) => {
  const plan = currentPlan(context);
  if (!plan) return null;
  const today = todayOf(context);
  const months = [];
  // The current month is included, because its first day is not after today.
  for (let month = startOfMonth(plan.first_day); month <= today; month = addMonths(month, 1)) {
    const details = monthDetails(context, plan, month);
    // Payments are capped per card, so a surplus on one cannot cover another: 150 and 0 paid on
    // 100 and 300 due give 100 / 400 = 0.25.
    const { totalObligationCents: due, totalPaidCappedCents: paid } = details;
    // If the user owed nothing on the cards, the ring is full. Without cards, it is empty.
    const ringPercent = due > 0 ? paid / due : Number(details.accounts.length > 0);
    months.push({ planId: plan.id, monthStart: month, ringPercent });
  }
  return months;
};

const resolvers: Resolvers = {
  User: {
    debtPaydownDebtSignal: (_, __, context) => ({
      hasSignal: [...accounts(context).values()].some(
        ({ enabled, category, balance }) => enabled && category === 'credit' && balance > 0,
      ),
      hasCreatedAtLeastOnePlan: allPlans(context).size > 0,
    }),
    debtPaydownMonthlyDetails(_, { month }, context) {
      // Accepts a month such as 2027-03, which becomes 2027-03-01, or a full day, which is moved
      // back to the first of its month.
      const day = requireDay('month', month.length === 'yyyy-MM'.length ? `${month}-01` : month);
      const plan = currentPlan(context);
      return plan ? monthDetails(context, plan, startOfMonth(day)) : null;
    },
    debtPaydownHistoricalProgress: history,
  },
  Account: {
    liabilityMinimumPayment(account, _, context) {
      // Minimum payments are shown to users with the credit card features. A paydown plan turns
      // these features on, and they stay on after the plan is deleted.
      const isEnrolled =
        householdSettings(context).get(ENTITLEMENT_SETTING) === 'on' || allPlans(context).size > 0;
      const cents = isEnrolled ? minimumPayment(context, account) : null;
      return cents === null ? null : { minimumPaymentAmountCents: cents };
    },
  },
};

export default resolvers;
