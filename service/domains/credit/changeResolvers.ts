/*
 * Connects the credit monitoring mutations to the functions that do the work. Most of them run
 * through changeOwn and return the viewer, from which the app can read the new state. Answering
 * identity questions has a response of its own, and syncing only reports the status.
 */
import { type ServiceContext, viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, requireFound } from '../../support/change.ts';
import { requireOwned, requireText } from '../../validation.ts';
import { disenroll, enroll, migrate, submitAnswers } from './enrollment.ts';
import { type Question, showQuestions } from './questions.ts';
import { reportEntries } from './report.ts';
import { syncStatusOf } from './subscription.ts';

/**
 * Ignores what `work` returns and builds the viewer only after the change has run.
 */
function changeOwn(context: ServiceContext, work: (personId: string) => unknown) {
  change(context, (_, personId) => work(personId));
  return { viewer: viewerOf(context) };
}

/**
 * Accepts only a hash from the current user's own report, so aliases can't be set or removed for
 * any other account.
 */
const requireHash = (context: ServiceContext, hash: string) =>
  requireFound(
    reportEntries(context).find((entry) => entry.hash === hash),
    'accountHash',
  ).hash;

/**
 * Repeats the questions with capitalized field names, and turns their ids and numbers into
 * strings. It starts from showQuestions, like any other use of the questions should keep to the
 * form that it returns.
 */
const inBureauSpelling = (questions: Question[]) =>
  showQuestions(questions).map((question) => ({
    QuestionId: String(question.questionId),
    QuestionNumber: String(question.questionNumber),
    QuestionType: question.questionType,
    Question: question.question,
    AnswerOption: question.answerOption.map(({ answerNumber, answer, answerChoiceId }) => ({
      AnswerNumber: answerNumber,
      Answer: answer,
      AnswerChoiceId: answerChoiceId,
    })),
  }));

const resolvers: Resolvers = {
  Mutation: {
    syncVelmorExperianUser: (_, __, context) => ({ syncStatus: syncStatusOf(context) }),
    enrollVelmorExperianUser: (_, { input }, context) =>
      changeOwn(context, () => enroll(context, input)),
    disenrollVelmorExperianUser: (_, __, context) => changeOwn(context, () => disenroll(context)),
    completeVelmorExperianMigration: (_, __, context) => changeOwn(context, () => migrate(context)),

    submitVelmorExperianAnswers(_, { input }, context) {
      // The defaults fill in what submitAnswers leaves out. If it returns only `next`, the app
      // receives success false, error null and moreQuestions true.
      const {
        success = false,
        error = null,
        next,
      } = change(context, () => submitAnswers(context, input.answers));
      return {
        success,
        error,
        moreQuestions: Boolean(next),
        questionData: next ? inBureauSpelling(next) : null,
        clientMutationId: input.clientMutationId ?? null,
      };
    },

    markExperianAlertsRead: (_, { input }, context) =>
      changeOwn(context, (userId) => {
        // Checks each id for its owner right before updating it. The update itself selects by id
        // alone, so it relies on this check.
        for (const id of input.alertNodeIds) {
          requireOwned(context.db, { table: 'credit_alerts', id, userId, field: 'alertNodeIds' });
          context.db.prepare('UPDATE credit_alerts SET is_read = 1 WHERE id = ?').run(id);
        }
      }),

    // Replacing an earlier alias depends on the table's key: without a conflict on it, the
    // statement would add a second row.
    setExperianAccountAlias: (_, { input }, context) =>
      changeOwn(context, (userId) =>
        context.db
          .prepare('INSERT OR REPLACE INTO credit_aliases VALUES (?, ?, ?)')
          .run(userId, requireHash(context, input.accountHash), requireText('alias', input.alias)),
      ),

    // Removing an alias that was never set is no error: the DELETE then matches no row.
    removeExperianAccountAlias: (_, { input }, context) =>
      changeOwn(context, (userId) =>
        context.db
          .prepare('DELETE FROM credit_aliases WHERE user_id = ? AND account_hash = ?')
          .run(userId, requireHash(context, input.accountHash)),
      ),
  },
};

export default resolvers;
