import type { ServiceContext } from '../../context.ts';
import { billAt } from '../subscriptions/billAt.ts';
import { yearlyCost } from '../subscriptions/monthlySums.ts';
import { nameOf, serviceOf } from '../subscriptions/subscriptions.ts';

export const TERM_MONTHS = 6;

export const carInsuranceBill = (context: ServiceContext) =>
  billAt(context, ['geico', 'state-farm']);

export function currentPlan(context: ServiceContext) {
  const bill = carInsuranceBill(context);
  if (!bill) return null;
  const relatedService = serviceOf(context, bill);
  return {
    issuerName: relatedService?.name ?? nameOf(context, bill),
    termLengthMonths: TERM_MONTHS,
    totalPremiumCents: Math.round((yearlyCost(context, bill) * TERM_MONTHS) / 12),
    relatedService,
  };
}
