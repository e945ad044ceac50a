/*
 * Connects the GraphQL fields for high-yield savings to the functions that do the work. Mutations
 * run inside `change` or `changeOnce`, and those that return a plan read it again afterwards, so
 * that the answer includes what was just written. The limits shown to the user come from the same
 * constants as the transfers, and the account number and statements require an existing account.
 */
import type { ServiceContext } from '../../context.ts';
import type { HysaSavingsConfigInput, Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { sealForSession } from '../../support/sealForSession.ts';
import { accounts } from '../accounts/rows.ts';
import {
  answerDueDiligence,
  apply,
  OCCUPATIONS,
  openHighYield,
  recordConsent,
} from './highYield.ts';
import {
  accountNumberOf,
  automaticMethod,
  customMethod,
  NO_METHOD,
  setMethod,
  setPaused,
  type Method,
} from './plans.ts';
import { highYieldPlan, plans } from './rows.ts';
import {
  DAILY_WITHDRAWALS,
  LARGEST_DEPOSIT,
  requireRunningPlan,
  SMALLEST_TRANSFER,
} from './transfers.ts';

/**
 * An invented number. No real routing number begins with 99, so no real bank can receive money by
 * mistake.
 */
const ROUTING_NUMBER = '990000013';
const LINK_LIFETIME_MS = 5 * 60_000;
const WAITLISTS = ['hysaVapor'];

const requireHighYield = (context: ServiceContext) =>
  requireFound(highYieldPlan(context), 'account');

/**
 * Exactly one option must be set. `manual: false` does not count as a choice, so on its own it is
 * refused like an empty configuration. Once `automatic` and `custom` are ruled out, only manual
 * saving is left.
 */
function readMethod({ automatic, custom, manual }: HysaSavingsConfigInput): Method {
  if ([automatic, custom, manual].filter(Boolean).length !== 1)
    refuse('savingsConfig', 'Choose one way to save');
  if (automatic) return automaticMethod(automatic.savingsRiskTolerance);
  return custom ? customMethod(custom.monthlySavingsCents, custom.transferCadence) : NO_METHOD;
}

const resolvers: Resolvers = {
  RootQueryType: { hysaCddOccupationChoices: () => OCCUPATIONS },
  User: {
    // The limits are returned even if there is no account yet, so that a client can show them
    // before the opening. The largest withdrawal is a total for the day across all plans, so a
    // smaller one can still be refused after earlier withdrawals.
    hysa: (_, __, context) => ({
      account: accounts(context).get(highYieldPlan(context)?.account_id ?? '') ?? null,
      initialFundingMinCents: SMALLEST_TRANSFER,
      initialFundingMaxCents: LARGEST_DEPOSIT.high_yield,
      manualDepositMinCents: SMALLEST_TRANSFER,
      manualDepositMaxCents: LARGEST_DEPOSIT.high_yield,
      manualWithdrawalMinCents: SMALLEST_TRANSFER,
      manualWithdrawalMaxCents: DAILY_WITHDRAWALS,
    }),
  },
  Mutation: {
    // A denied application is a normal result with the status 'denied'. Only invalid input is
    // refused.
    requestOpenHYSA: (_, { input }, context) => ({
      status: change(context, () => apply(context, input)),
    }),

    submitHYSACddAnswers(_, { input }, context) {
      change(context, () =>
        answerDueDiligence(context, input.employmentStatus, input.occupationChoiceId),
      );
      return {};
    },

    trackConsentAgreement(_, { input }, context) {
      change(context, () => recordConsent(context, input.agreement));
      return {};
    },

    // The last callback tells whether an id still belongs to the person's high-yield account. An
    // id from a closed account no longer matches once a new one is open. `isRepeat` is passed on
    // to the client.
    createHYSA(_, { input }, context) {
      const { result: id, isRepeat } = changeOnce(
        context,
        'createHYSA',
        input,
        () => openHighYield(context, input),
        (id) => highYieldPlan(context)?.id === id,
      );
      return {
        clientMutationId: input.clientMutationId,
        isRepeat,
        savingsPlan: plans(context).get(id),
      };
    },

    editHYSA(_, { input: { savingsPlanNodeId: id, savingsConfig: config, pause } }, context) {
      change(context, () => {
        const plan = requireRunningPlan(context, id);
        // The id of a savings goal gets the same answer as an unknown plan, because this mutation
        // must not edit goals.
        if (plan.type !== 'high_yield') refuse('savingsPlanNodeId', 'Not found');
        // Without a configuration, the method stays as it is. Manual saving has no minimum balance
        // for the source account, so `setMethod` then receives undefined.
        if (config)
          setMethod(
            context,
            plan,
            readMethod(config),
            (config.automatic ?? config.custom)?.minSourceBalanceCents,
          );
        // False resumes the plan, so a plain truth test would lose it. Null or a missing value
        // leaves the plan alone.
        if (typeof pause === 'boolean') setPaused(context, plan, pause);
      });
      return { savingsPlan: plans(context).get(id) };
    },

    revealHYSANumber(_, { input }, context) {
      const { id } = requireHighYield(context);
      // Every kind other than 'routingNumber' yields the account number.
      return {
        number: input.kind === 'routingNumber' ? ROUTING_NUMBER : accountNumberOf(context, id),
      };
    },

    createHYSAStatementsLink(_, __, context) {
      requireHighYield(context);
      const token = sealForSession(context, 'savings-statements', LINK_LIFETIME_MS);
      return { url: `http://${context.headers.host}/www/savings/statements?token=${token}` };
    },

    addToWaitlistMutation: (_, { input }, context) =>
      change(context, (_household, personId) => {
        // Joining a list twice has no further effect. The answer contains all of the person's
        // waitlists, not just the one from this request.
        if (!WAITLISTS.includes(input.waitlistType)) refuse('waitlistType', 'Waitlist is unknown');
        context.db
          .prepare('INSERT OR IGNORE INTO waitlist_entries VALUES (?, ?)')
          .run(personId, input.waitlistType);
        const rows = context.db
          .prepare('SELECT waitlist FROM waitlist_entries WHERE user_id = ?')
          .all(personId);
        return { waitlists: rows.map((row) => row['waitlist'] as string) };
      }),
  },
};

export default resolvers;
