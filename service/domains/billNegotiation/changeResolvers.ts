import { momentOf, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { requireText } from '../../validation.ts';
import { changeSubscription } from '../subscriptions/changes.ts';
import { findSubscription, serviceOf } from '../subscriptions/subscriptions.ts';
import { answerChallenge, beginLink, linkStatus } from './billLinks.ts';
import { findBill } from './findBill.ts';
import { answerQuestion } from './negotiators.ts';
import { termsOf } from './providerTerms.ts';
import { submitNegotiation } from './submitNegotiation.ts';
import { negotiationOf } from './tickets.ts';

const linkPayload = (context: ServiceContext, subscriptionNumber: number) => ({
  subscription: findSubscription(context, subscriptionNumber),
  billMasterAccountStatus: linkStatus(context, subscriptionNumber),
});

const resolvers: Resolvers = {
  Mutation: {
    submitBillNegotiation(_, { input }, context) {
      const number = change(context, () => submitNegotiation(context, input));
      return {
        firstTime: Boolean(negotiationOf(context, number)?.is_first),
        subscription: findSubscription(context, number),
      };
    },
    submitBillCredentials(_, { input }, context) {
      const number = change(context, () => {
        const bill = findBill(context, requireText('nodeId', input.nodeId));
        if (termsOf(serviceOf(context, bill)).needs !== 'login')
          refuse('nodeId', 'This provider can’t be signed in to');
        beginLink(context, bill._id, input.credentials);
        return bill._id;
      });
      return linkPayload(context, number);
    },
    submitBillMFA(_, { input }, context) {
      const { subscription } = changeSubscription(context, input.subscriptionId, (row) =>
        answerChallenge(context, row._id, input),
      );
      return linkPayload(context, subscription!._id);
    },
    haggleraySubmitMissingInformation: (_, { input }, context) =>
      changeSubscription(context, input.subscriptionId, (row) => {
        const ticket = negotiationOf(context, row._id);
        if (ticket?.status !== 'needs_more_info') {
          // Whoever sends the answers again has not heard that they arrived.
          if (ticket?.answers) return;
          refuse('subscriptionId', 'This question is no longer open');
        }
        const pairs = input.missingInformation.map((pair) => [
          pair.missing_information_question,
          pair.missing_information_response,
        ]);
        answerQuestion(context, ticket, Object.fromEntries(pairs));
      }),
    trackBillNegotiationLoginEvent: (_, { input }, context) =>
      change(context, (__, personId) => {
        context.db
          .prepare('INSERT INTO bill_login_events VALUES (?, ?, ?, ?, ?)')
          .run(
            personId,
            requireText('eventName', input.eventName),
            requireText('serviceName', input.serviceName),
            input.screenName ?? null,
            momentOf(context),
          );
        return {};
      }),
  },
};

export default resolvers;
