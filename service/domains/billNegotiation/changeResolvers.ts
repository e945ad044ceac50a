import { momentOf, type ServiceContext } from '../../context.ts';
import type { Resolvers, SubmitBillNegotiationInput } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { requireText } from '../../validation.ts';
import type { Answers } from '../forms/checkAnswers.ts';
import { changeSubscription } from '../recurring/changes.ts';
import { findSubscription, serviceOf } from '../recurring/subscriptions.ts';
import { answerChallenge, beginLink, linkStatus } from './billLinks.ts';
import { findBill } from './findBill.ts';
import { answerQuestion } from './negotiators.ts';
import { termsOf } from './providerTerms.ts';
import { submitNegotiation } from './submitNegotiation.ts';
import { negotiationOf, negotiations, openNegotiation } from './tickets.ts';

const linkPayload = (context: ServiceContext, subscriptionNumber: number) => ({
  subscription: findSubscription(context, subscriptionNumber),
  billMasterAccountStatus: linkStatus(context, subscriptionNumber),
});

/**
 * Submits a bill only once if the app repeats a request after a lost response, even if the bill was
 * lowered in between.
 */
function submitOnce(context: ServiceContext, input: SubmitBillNegotiationInput): number {
  const submit = () => {
    const bill = submitNegotiation(context, input);
    return { bill, ticket: openNegotiation(context, bill)!.id };
  };
  // Only these fields identify a repeated request. The user may have changed all others before
  // trying again.
  const { nodeId, customName, billDescription, clientMutationId } = input;
  const request = { nodeId, customName, billDescription, clientMutationId };
  const { result, isRepeat } = changeOnce(context, 'submitBillNegotiation', request, submit);
  const hasEnded = negotiations(context).some(
    ({ id, is_active: isActive }) => id === result.ticket && !isActive,
  );
  // A repeated request updates an open negotiation, and replaces a stopped one. A finished
  // negotiation stays as it is.
  return (isRepeat && !hasEnded ? submit() : result).bill;
}

const resolvers: Resolvers = {
  Mutation: {
    submitBillNegotiation(_, { input }, context) {
      const number = change(context, () => submitOnce(context, input));
      return {
        firstTime: Boolean(negotiationOf(context, number)?.is_first),
        subscription: findSubscription(context, number),
      };
    },
    submitBillCredentials(_, { input }, context) {
      const number = change(context, () => {
        const bill = findBill(context, requireText('nodeId', input.nodeId));
        if (termsOf(serviceOf(context, bill)).needs !== 'login')
          refuse('nodeId', 'We can’t sign in to this provider');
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
        const given = Object.fromEntries(
          input.missingInformation.map((pair) => [
            pair.missing_information_question,
            pair.missing_information_response,
          ]),
        );
        const ticket = negotiationOf(context, row._id);
        if (ticket?.status !== 'needs_more_info') {
          // If the app repeats this request after a lost response, the same answers are already
          // stored. Passwords are never stored, so they are not compared.
          const stored = ticket?.answers && Object.entries(JSON.parse(ticket.answers) as Answers);
          if (stored && stored.every(([id, answer]) => given[id] === answer)) return;
          refuse('subscriptionId', 'This question is no longer open');
        }
        answerQuestion(context, ticket, given);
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
