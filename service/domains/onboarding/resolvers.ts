/*
 * Lists the goals offered in onboarding: the main goals without an id, the savings goals for
 * `goal_savings`, and an empty list for other ids.
 */
import type { Resolvers } from '../../schema.generated.ts';
import { findTemplate } from '../goals/templates.ts';

type GoalRow = [slug: string, goalName: string, templateId?: number];

const GOALS: GoalRow[] = [
  ['savings', 'Grow my savings'],
  ['debt', 'Pay off debt'],
  ['reduce_spend', 'Spend less'],
  ['manage_finances', 'See all my money in one place'],
  ['buy-home', 'Buy a home'],
  ['retirement', 'Save for retirement'],
  ['other', 'Something else'],
];

const SAVINGS_GOALS: GoalRow[] = [
  ['emergency_fund', 'An emergency fund', 1],
  ['car', 'A car', 5],
  ['house', 'A house', 4],
  ['pay_off_debt', 'To pay off debt', 2],
  ['savings_other', 'Something else', 9],
];

/**
 * Must equal the id that `toGoals` builds from the slug `savings`, or the savings goals could not
 * be reached from their parent.
 */
const SAVINGS_ID = 'goal_savings';

/**
 * A goal whose template is not found gets null.
 */
const toGoals = (rows: GoalRow[], parentGoalId: string | null) =>
  rows.map(([slug, goalName, templateId]) => ({
    id: `goal_${slug}`,
    slug,
    goalName,
    parentGoalId,
    financialGoalTemplate: findTemplate(templateId) ?? null,
  }));

const resolvers: Resolvers = {
  RootQueryType: {
    goals(_, { id }) {
      if (id == null) return toGoals(GOALS, null);
      return id === SAVINGS_ID ? toGoals(SAVINGS_GOALS, SAVINGS_ID) : [];
    },
  },
};

export default resolvers;
