import { openTestHousehold } from '../../testHousehold.ts';

export const TODAY = '2027-01-13';

export const CHARGE = `id _id custom_name service_type active amount frequency
  nextCharge { chargeDate chargeAmount chargeAmountFluctuates minAmount maxAmount }
  minimumDue { amount source } liabilityPreference { paymentType } transactionCategory { id }
  cancellationTicket { status canAbort completedAt refundAmount } alerts { _id } transactions { edges { node { id } } }
  liabilityAccount { displayedBalance
    liabilityDetails { minimumPaymentAmountCents lastStatementBalanceCents } }`;
export const ITEM =
  'chargeDate chargeAmount paymentStatus subscription { id custom_name isIncome }';

export interface Item {
  chargeDate: string;
  chargeAmount: number;
  paymentStatus: string | null;
  subscription: { id: string; custom_name: string; isIncome: boolean };
}

/**
 * Opens Sam's household, which has sample data. Returns functions that read and change its charges.
 */
export function openCharges(today = TODAY) {
  const household = openTestHousehold(today);
  const sam = household.as('sam');
  const mutation = (name: string, selection: string) =>
    `mutation ($input: ${name[0]!.toUpperCase()}${name.slice(1)}Input!) {
      answer: ${name}(input: $input) { ${selection} } }`;
  const viewer = async (fields: string) => (await sam.ask(`{ viewer { ${fields} } }`)).viewer;
  const list = async (args = '') => {
    const { subscriptions } = await viewer(
      `subscriptions(filterPayrollMode: include ${args}) { edges { node { ${CHARGE} } } }`,
    );
    return subscriptions.edges.map(({ node }: { node: unknown }) => node);
  };
  return {
    ...household,
    sam,
    viewer,
    list,
    charge: async (name: string, args?: string) =>
      (await list(args)).find((node: { custom_name: string }) => node.custom_name === name),
    send: async (name: string, input: object, selection = '__typename') =>
      (await sam.ask(mutation(name, selection), { input })).answer,
    refusal: (name: string, input: object) => sam.refusal(mutation(name, '__typename'), { input }),
    items: async (name: string, from: string, to: string): Promise<Item[]> =>
      (
        await viewer(
          `all: subscriptionCalendarItems(startDate: "${from}", endDate: "${to}") { ${ITEM} }`,
        )
      ).all.filter((item: Item) => item.subscription.custom_name === name),
  };
}
