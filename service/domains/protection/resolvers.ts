/*
 * Maps GraphQL fields to functions that derive their answers from the request's context.
 * `User.protection` returns an empty object because the `Protection` resolvers ignore their parent
 * and read the context themselves. The mutation picks a switch by `protectionType`, makes the
 * change inside `change`, and returns the viewer so that the app can read the new state.
 */
import { viewerOf } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { change, refuse } from '../../support/change.ts';
import { requireText } from '../../validation.ts';
import { findTransaction } from '../transactions/rows.ts';
import { savingsOf, totalSavings } from './savingsOf.ts';
import {
  billSwitches,
  carInsuranceSwitch,
  electricSwitch,
  percentProtected,
  switchBill,
  switchCarInsurance,
} from './switches.ts';

const resolvers: Resolvers = {
  User: {
    protection: () => ({}),
    carvolinSavings: (_, __, context) => savingsOf(context),
  },
  Protection: {
    billNegotiations: (_, __, context) => billSwitches(context),
    carInsurance: (_, __, context) => carInsuranceSwitch(context),
    electric: (_, __, context) => electricSwitch(context),
    percentProtected: (_, __, context) => percentProtected(context),
    totalSavings: (_, __, context) => totalSavings(context),
  },
  FeeRefundRequest: {
    transaction: (request, _, context) => findTransaction(context, request.transaction_id),
  },
  Mutation: {
    toggleProtection: (_, { input: { protectionType, enabled, nodeId } }, context) =>
      change(context, () => {
        // Car insurance has one switch per household, so `nodeId` is ignored here. A bill switch
        // needs it, and `requireText` checks it just before `switchBill` runs.
        if (protectionType === 'car_insurance') switchCarInsurance(context, enabled);
        else if (protectionType !== 'bill_negotiation') refuse('protectionType', 'Is unknown');
        else switchBill(context, enabled, requireText('nodeId', nodeId));
        return { viewer: viewerOf(context) };
      }),
  },
};

export default resolvers;
