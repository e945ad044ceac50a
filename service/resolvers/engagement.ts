/*
 * Stores survey answers as settings of the user and acknowledges followed deep links. Both
 * mutations return an empty object.
 */
import { requireUser, type ServiceContext } from '../context.ts';
import type { Resolvers } from '../schema.ts';
import { change } from './support/change.ts';
import { saveSetting } from './support/settings.ts';

interface SurveyAnswer {
  surveySentiment: string;
  surveyFeedback?: string | null;
  source: string;
  cadence?: string | null;
}

const resolvers: Resolvers = {
  Mutation: {
    submitFinancialImprovementSurvey: (
      _: unknown,
      { input }: { input: SurveyAnswer },
      context: ServiceContext,
    ) => {
      // The cadence is part of the name, so answers for different cadences are kept apart. Without
      // one, the name ends in `early`.
      const name = `financial_improvement_survey_${input.cadence ?? 'early'}`;
      change(context, () => saveSetting(context, name, JSON.stringify(input)));
      return {};
    },
    followDeepLink: (_: unknown, __: unknown, context: ServiceContext) => {
      requireUser(context);
      return {};
    },
  },
};

export default resolvers;
