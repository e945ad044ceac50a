/*
 * Maps the screens for recurring charges to the links, parameters and presses that bring each one
 * up. Paths shared by several entries are constants, and a longer path spreads a shorter one, so
 * changing a base path changes the entries built on it. Where an entry needs an id, a function
 * asks the service for it when the entry is used, through `findCharge` or `anyTransaction`.
 * `withFooters` goes further and writes data before it returns its steps.
 */
import type { ServiceAccess, Step } from '../Stop.ts';
import { fill, link, open, press, see, type Tour } from '../steps.ts';

const upcoming = link('/dashboard/recurring');
const payday = link('/dashboard/recurring/paydayView/allowMultipleChecking');
const all = link('/dashboard/recurring?tab=list');
/**
 * Both flags are turned off together for the single entry 'older layout'; the other entries for
 * the same screen leave them alone.
 */
const olderLayout = {
  'subscription-management-v2': 'off',
  'liability-backed-credit-card-subscriptions': 'off',
};
/**
 * The name has to match the label on the row exactly as listed: 'Netflix' gives a press on 'More
 * options for Netflix'.
 */
const optionsOf = (name: string) => [all, press(`More options for ${name}`)];
const search = [open('AppModal_ManualBillCreate', {}), fill(/Search/, 'du')];
/**
 * Continues from the search for 'du': picks Duolingo, searches the transactions for 'ven' and
 * picks Venmo. The form entry adds one more press, on a label that starts with 'Continue'.
 */
const attach = [...search, press(/Duolingo/), fill(/Search my/, 'ven'), press('Venmo')];
const alerts = open('AppModal_CreditCardsEnrollment');
/**
 * The first 'Continue' leaves the alerts step for the question of how to pay. The confirmation
 * entry adds a second 'Continue', which leaves that question once it has an answer.
 */
const howToPay = [alerts, press('Continue'), press('I pay the minimum amount due')];

/**
 * Looks a charge up by search text instead of a fixed id, so the entries can name charges by their
 * titles.
 */
async function findCharge(
  { ask }: ServiceAccess,
  name: string,
): Promise<{ id: string; _id: number }> {
  const { viewer } = await ask(
    'query ($name: String) { viewer { subscriptions(query: $name, filterPayrollMode: include) { edges { node { id _id } } } } }',
    { name },
  );
  // Takes the first result, whatever its exact name, so a search text must put the wanted charge
  // first. With no result, `edges[0]` is undefined and reading `node` throws, which stops the
  // entry before its screen opens.
  return viewer.subscriptions.edges[0].node;
}

/**
 * Returns a function, so the lookup waits until the service is available. `idOf('Xfinity')` later
 * yields the found id as `subscriptionId` and 'Xfinity' as `title`; the title is the search text,
 * not the name in the result.
 */
const idOf = (name: string) => async (backstage: ServiceAccess) => ({
  subscriptionId: (await findCharge(backstage, name)).id,
  title: name,
});

/**
 * For entries that must press something after the charge is open. It resolves the parameters
 * first, since `open` needs the finished object, and then appends the given steps in order:
 * `detail('iCloud', press('Previous charge'))` gives two steps.
 */
const detail =
  (name: string, ...steps: Step[]) =>
  async (backstage: ServiceAccess) => [
    open('HomeStack_Subscription', await idOf(name)(backstage)),
    ...steps,
  ];

async function anyTransaction({ ask }: ServiceAccess) {
  // One transaction of any kind is enough for the two assignment sheets. A user without
  // transactions makes `edges[0]` undefined, and the next line throws.
  const { viewer } = await ask('{ viewer { transactions(first: 1) { edges { node { id } } } } }');
  return { transactionId: viewer.transactions.edges[0].node.id as string };
}

/**
 * Creates the data before handing back the steps, so the tickets exist by the time the list is
 * opened.
 */
async function withFooters({ service }: ServiceAccess) {
  const user = 'sam@example.com';
  // Each pair is a charge and the ticket status it gets, so the list has three different statuses
  // to show at once.
  for (const [name, status] of [
    ['Adobe Creative Cloud', 'needs_more_info'],
    ['Amazon Prime', 'billed_after_confirmed'],
    ['Anytime Fitness', 'awaiting_confirmation'],
  ]) {
    // Awaited one at a time, so the tickets are made in the order listed and a rejected request
    // stops the entry before any step is returned. These writes are why the 'footers' entry is
    // marked `changesData`.
    await service('POST', '/test/cancellation/ticket', { user, name, status });
  }
  return [all, see('Let us know')];
}

export const tour: Tour = {
  Home_Recurring: [
    { name: 'nothing linked', user: 'new@example.com', steps: [upcoming] },
    { name: 'waiting', user: 'waiting@example.com', steps: [upcoming] },
  ],
  Recurring_Upcoming: [
    { steps: [upcoming] },
    {
      name: 'start cards',
      variants: { 'blurred-insights': 'spending' },
      steps: [upcoming, see('Lower my bills')],
    },
    { name: 'payday', steps: [payday, see('Safe To Spend')] },
    { name: 'payday teaser', variants: { 'blurred-insights': 'combined' }, steps: [payday] },
    { name: 'teaser', variants: { 'blurred-insights': 'recurring' }, steps: [upcoming] },
  ],
  Recurring_All: [
    { steps: [all] },
    { name: 'rows', steps: [all, see('Tap to set schedule')] },
    { name: 'end', steps: [all, see('Start a Cancellation')] },
    { name: 'footers', steps: withFooters, changesData: true },
    { name: 'older layout', variants: olderLayout, steps: [all] },
  ],
  HomeStack_RecurringInactive: {},
  HomeStack_RecurringExpenses: {},
  HomeStack_RecurringCalendar: {},
  AppModal_RecurringCalendarDetailView: {
    steps: [open('HomeStack_RecurringCalendar'), press(/payday/)],
  },
  AppModal_PaycheckList_Details: {},
  HomeStack_Subscription: [
    { name: 'offer', params: idOf('Xfinity') },
    { name: 'card', params: idOf('Harborview Rewards') },
    { name: 'related', params: idOf('iCloud') },
    { name: 'all related', steps: detail('iCloud', press('Previous charge')) },
    { name: 'bundle', params: idOf('App Store') },
    { name: 'inactive', params: idOf('Peloton') },
    { name: 'by hand', params: idOf('Piano') },
  ],
  AppModal_Subscription: { params: idOf('Lakeside') },
  AppModal_SubscriptionOfferSurvey: {
    steps: detail('Xfinity', press('Dismiss')),
    changesData: true,
  },
  AppModal_SubscriptionActions: [
    { steps: optionsOf('Netflix') },
    { name: 'bill', steps: optionsOf('Xfinity') },
  ],
  AppModal_SubscriptionRemovalOptions: {
    steps: [...optionsOf('Netflix'), press('Remove from list')],
  },
  AppModal_EditSubscription: { hosts: 'the form that edits a charge' },
  EditSubscription_EditSubscription: { steps: [...optionsOf('Netflix'), press('Edit details')] },
  AppModal_AddBillOptions: {},
  AppModal_ManualBillCreate: { hosts: 'the steps of adding a bill' },
  ManualBill_Search: { steps: [open('AppModal_ManualBillCreate', { initialValue: 'u' })] },
  ManualBill_AttachTransactions: { steps: attach },
  ManualBill_Form: { steps: [...attach, press(/^Continue/)] },
  AppModal_AddFreeTrial: {},
  AppModal_EditFreeTrial: { steps: [...optionsOf('Paramount+'), press('Edit free trial')] },
  AppModal_AssignTransactionToSubscription: { params: anyTransaction },
  AppModal_AssignTransactionToPayrollSubscription: { params: anyTransaction },
  AppModal_CreditCardsEnrollment: { hosts: 'the steps of setting up card payments' },
  CreditCardsEnrollment_EnableAlerts: { steps: [alerts], changesData: true },
  CreditCardsEnrollment_HowDoYouPay: { steps: howToPay, changesData: true },
  CreditCardsEnrollment_Confirmation: {
    steps: [...howToPay, press('Continue')],
    changesData: true,
  },
  AppModal_UserInquiry: { steps: [link('/dashboard/userInquiry/inquiry_sam_rent')] },
};
