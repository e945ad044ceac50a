/*
 * Reads and changes the protection switches for negotiable bills, car insurance and electricity.
 * Bills keep their state in negotiation tickets, car insurance in a household setting, and
 * electricity in an enrollment that is only read here. `percentProtected` combines all three
 * kinds, and the two functions for changes check their bill before they write.
 */
import type { ServiceContext } from '../../context.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { householdSettings, saveHouseholdSetting } from '../../support/settings.ts';
import { negotiationOf, voidNegotiation, writeTicket } from '../billNegotiation/tickets.ts';
import { carInsuranceBill } from '../insurance/currentPlan.ts';
import { electricityBill, isEnrolled } from '../offers/energy.ts';
import { activeSubscriptions, findSubscription, serviceOf } from '../recurring/subscriptions.ts';

const CAR_INSURANCE = 'car_insurance_protection';

export const billSwitches = (context: ServiceContext) =>
  activeSubscriptions(context).flatMap((subscription) => {
    const ticket = negotiationOf(context, subscription._id);
    // A bill with a ticket stays on the list even if its service isn't marked as negotiable.
    if (!ticket && !serviceOf(context, subscription)?.is_negotiable) return [];
    return { subscription, configured: Boolean(ticket), enabled: Boolean(ticket?.is_protected) };
  });

/**
 * Without a bill, the switch shows as off even if the stored setting is still on.
 */
const switchFor = (bill: unknown, isOn: boolean) => ({
  eligible: Boolean(bill),
  enabled: Boolean(bill) && isOn,
});

export const carInsuranceSwitch = (context: ServiceContext) =>
  switchFor(carInsuranceBill(context), householdSettings(context).get(CAR_INSURANCE) === 'on');

export const electricSwitch = (context: ServiceContext) =>
  switchFor(electricityBill(context), isEnrolled(context));

export function percentProtected(context: ServiceContext): number {
  const others = [carInsuranceSwitch(context), electricSwitch(context)];
  const all = [...billSwitches(context), ...others.filter(({ eligible }) => eligible)];
  // With three switches of which two are on, this gives 67. Without any switch, dividing by 1
  // instead of 0 gives 0 rather than NaN.
  return Math.round((100 * all.filter(({ enabled }) => enabled).length) / (all.length || 1));
}

export function switchCarInsurance(context: ServiceContext, enabled: boolean): void {
  if (!carInsuranceBill(context)) refuse('protectionType', 'We found no car insurance bill');
  saveHouseholdSetting(context, CAR_INSURANCE, enabled ? 'on' : null);
}

export function switchBill(context: ServiceContext, enabled: boolean, billId: string): void {
  const bill = requireFound(findSubscription(context, billId), 'nodeId');
  // Compares objects, not IDs, so both lookups must return the same row object for a bill.
  const before =
    billSwitches(context).find(({ subscription }) => subscription === bill) ??
    refuse('nodeId', 'This bill can’t be negotiated');
  // Ends before the next check, so turning off a bill that was never submitted succeeds without a
  // change.
  if (before.enabled === enabled) return;
  if (!before.configured) refuse('enabled', 'Submit this bill for negotiation first');
  // Must run before the ticket is read below, because it may delete the ticket that would
  // otherwise be updated.
  if (!enabled) voidNegotiation(context, bill._id);
  // The bill's latest negotiation stores whether protection is on. If `voidNegotiation` has just
  // deleted the only one, protection is off anyway.
  const ticket = negotiationOf(context, bill._id);
  if (ticket) writeTicket(context, ticket.id, { is_protected: Number(enabled) });
}
