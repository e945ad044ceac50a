/*
 * Resolves both surveys: whether the recommendation survey is due, and the mutations that store
 * answers. Each mutation does its checks and its insert inside `changeOnce`, so that a repeated
 * request is not stored again.
 */
import { momentOf, viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { requireText } from '../../validation.ts';
import { isNpsDue, keepNpsResponse } from './nps.ts';

/**
 * Returns the value itself, so a check can stand directly among the insert's arguments. These are
 * evaluated before `run`, so a refusal stores nothing.
 */
const oneOf = (field: string, value: string, known: string[]) =>
  known.includes(value) ? value : refuse(field, 'Value is unknown');

/**
 * Missing and empty texts both become null, so the table has one form for no answer.
 */
const optionalText = (field: string, value: unknown) =>
  requireText(field, value, { min: 0, max: 5000 }) || null;

const resolvers: Resolvers = {
  User: { shouldShowNpsPrompt: (_, { product }, context) => isNpsDue(context, product) },
  Mutation: {
    SubmitNpsResponse(_, { input }, context) {
      changeOnce(context, 'SubmitNpsResponse', input, () => keepNpsResponse(context, input));
      // Returning the viewer lets the app read `shouldShowNpsPrompt` again in the same response.
      return { clientMutationId: input.clientMutationId, viewer: viewerOf(context) };
    },
    submitFinancialImprovementSurvey(_, { input }, context) {
      changeOnce(context, 'submitFinancialImprovementSurvey', input, (__, personId) => {
        context.db
          .prepare('INSERT INTO survey_submissions VALUES (?, ?, ?, ?, ?, ?, ?)')
          .run(
            personId,
            oneOf('surveySentiment', input.surveySentiment, ['agree', 'neutral', 'disagree']),
            oneOf('source', input.source, ['app', 'email']),
            input.cadence ? oneOf('cadence', input.cadence, ['d5', 'd90', 'd365']) : null,
            optionalText('question', input.question),
            optionalText('surveyFeedback', input.surveyFeedback),
            momentOf(context),
          );
      });
      return { clientMutationId: input.clientMutationId };
    },
  },
};

export default resolvers;
