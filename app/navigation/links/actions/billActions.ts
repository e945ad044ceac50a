/*
 * Handles links about canceling subscriptions, negotiating bills, giving feedback on a negotiation
 * and answering inquiries. The actions that concern a particular subscription or inquiry first
 * query the server with the id from the link, and then choose a screen by the result. Cancellation
 * and negotiation also store the entry point and track the start of a funnel before their screen
 * opens. The map at the end connects each link pattern to its action.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { Toast } from '~/component-library';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { BillNegotiationNmiWebFlowCohortDocument } from '~/navigation/links/actions/BillNegotiationNMIWebFlowCohort.generated';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { openBillNegotiationNMILink } from '~/navigation/helpers/billNegotiation/openBillNegotiationNMILink';
import { openLetterCancellationPopup } from '~/navigation/helpers/cancellation/openLetterCancellationPopup';
import { openModal } from '~/navigation/helpers/openModal';
import { isHandledInquiry } from '~/models/recurring/isHandledInquiry';
import { Route } from '~/navigation/helpers/Route';
import { setEntryPoint } from '~/state/slices/session/setEntryPoint';
import { logger } from '~/utilities/logger/logger';
import { UserInquiriesDeepLinkDocument } from './UserInquiriesDeepLink.generated';
import type { DeepLinkAction, DeepLinkActions } from '../DeepLinkAction';
import { modal } from '../open';
import { getEntryPointFromQuery, readNodeId, getText, parseIntegerValue } from '../readQuery';
import { CANCEL_SUBSCRIPTION_DEEP_LINK, DEEP_LINK_BILL_NEGOTIATION } from './subscriptionDocuments';

/**
 * Tells the negotiation intro that a link opened it.
 */
const conversionScreen = 'DeepLink';

const cancelSubscription: DeepLinkAction = async ({ params, query }) => {
  const subscriptionId = parseIntegerValue(params.subscriptionId);
  // An id that isn't an integer ends the action without opening anything.
  if (subscriptionId === null) return;
  // Skips the cache, because the choice below depends on whether the subscription can be canceled
  // now.
  const { data } = await executeGraphQLQuery(
    CANCEL_SUBSCRIPTION_DEEP_LINK,
    { subscriptionId },
    { requestPolicy: 'network-only' },
  );
  const subscription = data?.viewer?.subscription;
  // Lets the user search for another subscription if this one can't be canceled or was never
  // charged.
  if (!subscription?.isCancellable || subscription.transactions.edges.length === 0) {
    await openModal(Route.AppModal_CancelSubscription, { mode: 'search' });
    return;
  }
  // Runs only after the search fallback above, so a link that ends in the search neither sets the
  // entry point nor counts as a started funnel.
  const entryPoint = getEntryPointFromQuery(query);
  setEntryPoint({ cancelSubscription: entryPoint });
  trackFunnelStart({ entryPoint, feature: 'SubscriptionCancellation' });
  await openModal(Route.AppModal_CancelSubscription, { mode: 'default', subscription });
};

const lowerBill: DeepLinkAction = async ({ query }) => {
  const entryPoint = getEntryPointFromQuery(query);
  setEntryPoint({ billNegotiation: entryPoint });
  trackFunnelStart({ entryPoint, feature: 'BillNegotiation' });
  // The id is optional here. Without a usable one, `hasSubscription` is false and the intro still
  // opens, with a null subscription. The same happens if the query returns no subscription.
  const subscriptionId = parseIntegerValue(getText(query, 'subscription_id'));
  const { data } = await executeGraphQLQuery(DEEP_LINK_BILL_NEGOTIATION, {
    subscriptionId,
    hasSubscription: subscriptionId !== null,
  });
  const subscription = data?.viewer?.subscription ?? null;
  await openBillNegotiationIntro({ subscription, conversionScreen });
};

/**
 * Takes a node id, unlike `cancelSubscription` and `lowerBill`, which parse an integer.
 */
const giveMoreInformation: DeepLinkAction = async ({ params, query }) => {
  const globalSubscriptionId = readNodeId(params, 'globalSubscriptionId');
  const { data } = await executeGraphQLQuery(
    BillNegotiationNmiWebFlowCohortDocument,
    { subscriptionId: globalSubscriptionId },
    { requestPolicy: 'network-only' },
  );
  const subscription = data?.subscription;
  // Covers a missing result as well as a node of another type, and narrows the type for the call
  // below.
  if (subscription?.__typename !== 'Subscription') {
    logger.error('subscription for negotiation NMI not found', { globalSubscriptionId });
    return;
  }
  // A query value can be a single text or a list. `flat` makes both a list, from which the first
  // item is taken: `a` gives `a`, the list `a`, `b` also gives `a`, and a missing token gives
  // undefined.
  const [authToken] = [query.authToken].flat();
  await openBillNegotiationNMILink({ authToken, subscription });
};

const FEEDBACK_SURVEY = Route.AppModal_BillNegotiationFeedbackSurveySheet;

const thank = (): void => {
  trackEvent('Bill Negotiation Positive Feedback Received');
  Toast.show({ variant: 'success', description: 'Thanks for your feedback!' });
};

const askWhatWentWrong = (emoji: string): void => void openModal(FEEDBACK_SURVEY, { emoji });

/**
 * The keys are the emoji names that a link can carry. A `Map` finds nothing for inherited names
 * such as `constructor`, which a plain object would return. `thank` ignores the emoji that
 * `takeFeedback` passes to it.
 */
const FEEDBACK = new Map([
  ['heart_eyes', thank],
  ['smiley', thank],
  ['unamused', askWhatWentWrong],
  ['angry', askWhatWentWrong],
]);

const trackFeedbackVisit = (properties: Record<string, unknown>): void =>
  trackEvent('Bill Negotiation BN Survey Post Invoice Feedback Visited', properties);

const takeFeedback: DeepLinkAction = ({ params: { emoji = '' }, query }) => {
  const react = FEEDBACK.get(emoji);
  if (react) react(emoji);
  else {
    // An unknown or missing emoji still opens the survey, but without an emoji in its parameters.
    logger.error('Invalid emoji received for Bill Negotiation feedback', { emoji });
    void openModal(FEEDBACK_SURVEY, {});
  }
  const { billNegotiationTicketId } = query;
  // Runs for every visit, including those with an unknown emoji, which is tracked as it came.
  trackFeedbackVisit({ emoji, source: 'Email', billNegotiationTicketId });
};

const openInquiry: DeepLinkAction = async ({ params }) => {
  const { data } = await executeGraphQLQuery(UserInquiriesDeepLinkDocument, {
    inquiryId: readNodeId(params, 'inquiryId'),
  });
  const viewer = data?.viewer;
  // Opens nothing unless at least one inquiry passes `isHandledInquiry`. The modal receives the
  // whole viewer, not just the matching inquiry.
  if (viewer?.userInquiries.some(isHandledInquiry)) {
    await openModal(Route.AppModal_UserInquiry, { userInquiries: viewer });
  }
};

/**
 * The key for `lowerBill` contains a query string as part of its pattern, yet the action reads
 * `subscription_id` from `query` and not from `params`.
 */
export const billActions: DeepLinkActions = {
  '/dashboard/subscription/:subscriptionId/cancel': cancelSubscription,
  '/link/cancelsubscription': modal(Route.AppModal_CancelSubscription, { mode: 'search' }),
  '/link/subscription-cancellation-letter-user-response/:globalSubscriptionId': ({ params }) =>
    openLetterCancellationPopup({
      globalSubscriptionId: readNodeId(params, 'globalSubscriptionId'),
      source: 'Push Notification',
    }),
  '/link/haggleray?subscription_id=:subscriptionId': lowerBill,
  '/link/lower-your-bills': () =>
    openBillNegotiationIntro({ subscription: null, conversionScreen }),
  '/link/selectbillfornegotiation': () =>
    openBillNegotiationIntro({ fromFendWell: false, subscription: null, conversionScreen }),
  '/link/goodbill': modal(Route.AppModal_BillNegotiation, { mode: 'goodbill' }),
  '/dashboard/billnegotiation/:globalSubscriptionId/needMoreInfo': giveMoreInformation,
  '/link/bn-feedback/:emoji': takeFeedback,
  '/link/bn-feedback': ({ query: { billNegotiationTicketId } }) => {
    // This link carries no emoji, so the visit is tracked without one and with a different source
    // than in `takeFeedback`.
    trackFeedbackVisit({ source: 'Push Notification', billNegotiationTicketId });
    return openModal(FEEDBACK_SURVEY, {});
  },
  '/dashboard/userInquiry/:inquiryId': openInquiry,
};
