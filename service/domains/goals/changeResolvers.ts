/*
 * Carries out the mutations for savings goals, by passing their input to the functions for goals
 * and plans. Changes run inside `change`, except that the two mutations that set up a goal go
 * through `changeOnce`, so that a repeated request does not create a second goal. Resolvers that
 * return a goal read it again after the work, so the answer shows the stored state.
 */
import type { ServiceContext } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { saveHouseholdSetting } from '../../support/settings.ts';
import { requireCents, requireText } from '../../validation.ts';
import {
  EXPENSES_SETTING,
  financialInfo,
  INCOME_SETTING,
} from '../savingsAccount/financialInfo.ts';
import { judgeName } from '../savingsAccount/judgeName.ts';
import { setPaused } from '../savingsAccount/plans.ts';
import { openPlans } from '../savingsAccount/rows.ts';
import { closeGoal, editGoal, requireRunningGoal, setUpGoal, startGoal } from './goals.ts';
import { findGoal } from './rows.ts';
import { findSurvey } from './surveys.ts';

const FEATURE = { financialGoalFeature: {} };

/**
 * Runs `work`, which returns the id of the goal, through `changeOnce`. The goal in the answer is
 * looked up by the id that comes back, so a repeat is answered in the same way as the first
 * request.
 */
function setUpOnce(
  context: ServiceContext,
  name: string,
  input: { clientMutationId?: string | null },
  work: () => number,
) {
  const isOpen = (id: number) => findGoal(context, id) !== undefined;
  const { result: id, isRepeat } = changeOnce(context, name, input, work, isOpen);
  return {
    ...FEATURE,
    clientMutationId: input.clientMutationId,
    isRepeat,
    goal: findGoal(context, id),
  };
}

function changeGoals(context: ServiceContext, work: (householdId: string) => void) {
  change(context, work);
  return FEATURE;
}

/**
 * Two mutations share this function, so both close a goal in the same way.
 */
const close: MutationResolvers['deleteFinancialGoal'] = (_, { input }, context) =>
  changeGoals(context, () => closeGoal(context, input));

const resolvers: Resolvers = {
  Mutation: {
    createSavingsGoal(_, { input }, context) {
      const { clientMutationId, goalName, totalCentsToSave, config } = input;
      const { sourceAccountNodeId, minimumSourceBalanceCents } = input;
      // Only these fields identify a repeated request. If the user repeats the set-up, `source` may
      // differ, and the app does not ask for their name again.
      const request = {
        clientMutationId,
        goalName,
        totalCentsToSave,
        config,
        sourceAccountNodeId,
        minimumSourceBalanceCents,
      };
      // `startGoal` must run first, because `setUpGoal` completes the goal that it returns.
      // `setUpGoal` gets the whole input, including the fields that `request` leaves out.
      return setUpOnce(context, 'createSavingsGoal', request, () =>
        setUpGoal(context, startGoal(context, goalName, input.templateId), input),
      );
    },

    // Here the whole input identifies the request, unlike in `createSavingsGoal`.
    completeSavingsGoalSetUp: (_, { input }, context) =>
      setUpOnce(context, 'completeSavingsGoalSetUp', input, () =>
        setUpGoal(
          context,
          requireFound(findGoal(context, input.incompleteGoalId), 'incompleteGoalId'),
          input,
        ),
      ),

    createIncompleteSetupGoals: (_, { input }, context) =>
      changeGoals(context, () =>
        input.goals.forEach(({ id, name }) => startGoal(context, name, id)),
      ),

    editFinancialGoal(_, { input }, context) {
      change(context, () => editGoal(context, input));
      return { goal: findGoal(context, input.goalId) };
    },

    setSavingsGoalPaused(_, { input }, context) {
      change(context, () =>
        setPaused(context, requireRunningGoal(context, input.goalId).plan, input.pause),
      );
      return { goal: findGoal(context, input.goalId) };
    },

    pauseAllFinancialGoals: (_, __, context) =>
      changeGoals(context, () =>
        openPlans(context).forEach((plan) => setPaused(context, plan, true)),
      ),

    setFinancialGoalUserInfo: (_, { input }, context) =>
      changeGoals(context, () => {
        // Read before anything is saved, so that both amounts are compared with the figures from
        // before this request.
        const known = financialInfo(context);
        for (const [field, setting] of [
          ['monthlyIncomeCents', INCOME_SETTING],
          ['monthlyExpensesCents', EXPENSES_SETTING],
        ] as const) {
          // An unknown amount counts as 0 in the comparison. If the expenses are unknown and the
          // app sends 0, nothing is saved and they stay unknown; if they are known to be 400000,
          // the 0 is saved.
          const cents = input[field];
          // The app always sends both income and expenses. Skip an unchanged amount, so that it is
          // still calculated from the transactions.
          if (typeof cents !== 'number' || cents === (known[field] ?? 0)) continue;
          saveHouseholdSetting(context, setting, String(requireCents(field, cents, { min: 0 })));
        }
      }),

    tryCloseFinancialGoalAndSubmitSurvey: close,
    deleteFinancialGoal: close,

    submitFinancialGoalSurveyResponse: (_, { input }, context) =>
      change(context, (_household, personId) => {
        const { options } = requireFound(findSurvey(input.surveySlug), 'surveySlug');
        if (!options.some(({ value }) => value === input.selection))
          refuse('selection', 'Answer is unknown');
        // A new answer takes the place of an earlier one with the same key. A comment that is too
        // long is cut off after 5000 characters, not refused.
        context.db
          .prepare('INSERT OR REPLACE INTO goal_survey_answers VALUES (?, ?, ?, ?, ?)')
          .run(
            personId,
            input.surveySlug,
            requireText('contextId', input.contextId),
            input.selection,
            input.selectionComment?.slice(0, 5000) ?? null,
          );
        return {};
      }),

    validateGoalAccountHolderName: (_, { input }, context) =>
      change(context, () => {
        // A blocked name yields `isValid: true` together with `isBlocked: true`, so a caller has
        // to look at both.
        const verdict = judgeName(input.firstName, input.lastName);
        return { isValid: verdict !== 'invalid', isBlocked: verdict === 'blocked' };
      }),
  },
};

export default resolvers;
