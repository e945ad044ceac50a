/*
 * Answers the app's queries for alerts and the mortgage rate, and records what users do with
 * offers. The only alert is built from the user's car insurance bill and links to the partner page
 * for it. Events go to `offer_events`, which these resolvers only write.
 */
import { momentOf, requirePerson, type ServiceContext } from '../../context.ts';
import { PARTNERS_PATH } from '../../pages/partnerPage.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { carInsuranceBill } from '../insurance/currentPlan.ts';
import { nameOf } from '../recurring/subscriptions.ts';

/**
 * The same made-up rate is returned to every user.
 */
const MARKET_RATE = 6.5;

/**
 * Returns one offer, or an empty list if there is no car insurance bill.
 */
function insuranceOffers(context: ServiceContext) {
  const bill = carInsuranceBill(context);
  if (!bill) return [];
  // Removes `<` and `>` from the bill's name, because users can change the name, and the
  // description is HTML.
  const name = nameOf(context, bill).replace(/[<>]/g, '');
  // Uses the host of the request, so that the link leads back to the address under which the app
  // reached the service.
  const url = `http://${context.headers.host ?? 'localhost:4000'}${PARTNERS_PATH}/car-insurance`;
  const offer = {
    _id: 'offer_car_insurance',
    name: 'TrellisCarInsurance',
    type: 'offer',
    title: 'Car insurance',
    message: 'You may be able to pay less for the same coverage.',
    backgroundImageUrl: '',
    subscriptionId: bill._id,
    screen: {
      color: 'blue600',
      title: 'Are you overpaying for car insurance?',
      description: `Compare what you pay <b>${name}</b> with quotes for the same coverage. It’s free, and switching is up to you.`,
      actions: [{ title: 'Compare quotes', url, isSolid: true }],
    },
  };
  return [offer];
}

const resolvers: Resolvers = {
  User: {
    // Any other placement, or a missing experiment flag, gets an empty list.
    alerts: (_, { placement, includeTrellisExperiment }, context) =>
      placement === 'mobileAlerts' && includeTrellisExperiment ? insuranceOffers(context) : [],
    publicMortgageRate(_, __, context) {
      requirePerson(context);
      return MARKET_RATE;
    },
  },
  Mutation: {
    recordOfferEvent: (_, { input: { type, serviceOfferName, position, ...rest } }, context) =>
      change(context, (__, personId) => {
        // The values have no column names, so they must stay in the column order of the table.
        // Missing optional fields become null, because SQLite cannot bind undefined.
        context.db
          .prepare('INSERT INTO offer_events VALUES (?, ?, ?, ?, ?, ?)')
          .run(
            personId,
            type,
            serviceOfferName ?? null,
            position ?? null,
            JSON.stringify(rest),
            momentOf(context),
          );
        return {};
      }),
  },
};

export default resolvers;
