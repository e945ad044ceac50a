import { requirePerson } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { saveSetting } from '../../support/settings.ts';
import { LAST_MONTH_LINK } from '../notifications/cardKinds.ts';
import { finishMonthlyReview } from '../notifications/todoCards.ts';

const resolvers: Resolvers = {
  Mutation: {
    submitFinancialImprovementSurvey: (_, { input }, context) => {
      const name = `financial_improvement_survey_${input.cadence ?? 'early'}`;
      change(context, () => saveSetting(context, name, JSON.stringify(input)));
      return {};
    },
    followDeepLink: (_, { input }, context) => {
      requirePerson(context);
      if (input.url.includes(LAST_MONTH_LINK)) finishMonthlyReview(context);
      return {};
    },
  },
};

export default resolvers;
