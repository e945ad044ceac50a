import type { Resolvers } from '../../schema.generated.ts';

type GoalRow = [slug: string, goalName: string];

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
  ['emergency_fund', 'An emergency fund'],
  ['car', 'A car'],
  ['house', 'A house'],
  ['pay_off_debt', 'Paying off debt'],
  ['savings_other', 'Something else'],
];

const SAVINGS_ID = 'goal_savings';

const toGoals = (rows: GoalRow[], parentGoalId: string | null) =>
  rows.map(([slug, goalName]) => ({ id: `goal_${slug}`, slug, goalName, parentGoalId }));

const resolvers: Resolvers = {
  RootQueryType: {
    goals(_, { id }) {
      if (id == null) return toGoals(GOALS, null);
      return id === SAVINGS_ID ? toGoals(SAVINGS_GOALS, SAVINGS_ID) : [];
    },
  },
};

export default resolvers;
