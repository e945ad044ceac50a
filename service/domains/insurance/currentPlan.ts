/*
 * Derives the user's current car insurance from a recurring bill, or gives null without one.
 */
import type { ServiceContext } from '../../context.ts';
import { billAt } from '../recurring/billAt.ts';
import { yearlyCost } from '../recurring/monthlySums.ts';
import { nameOf, serviceOf } from '../recurring/subscriptions.ts';

export const TERM_MONTHS = 6;

export const carInsuranceBill = (context: ServiceContext) =>
  billAt(context, ['geico', 'state-farm']);

export function currentPlan(context: ServiceContext) {
  const bill = carInsuranceBill(context);
  if (!bill) return null;
  const relatedService = serviceOf(context, bill);
  // Scales the yearly cost to the term: 178,320 cents a year × 6 / 12 = 89,160. The service's name
  // wins over `nameOf`.
  return {
    issuerName: relatedService?.name ?? nameOf(context, bill),
    termLengthMonths: TERM_MONTHS,
    totalPremiumCents: Math.round((yearlyCost(context, bill) * TERM_MONTHS) / 12),
    relatedService,
  };
}
