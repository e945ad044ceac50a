/*
 * Defers the browser drawings for recurring payments in the same way, but with loaders that return
 * a promise.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const recurringPictograms = {
  nothingDue: drawOnDemand(async () => (await import('../drawings/NothingDue')).NothingDue),
  paydayView: drawOnDemand(async () => (await import('../drawings/PaydayView')).PaydayView),
  recurringTip: drawOnDemand(async () => (await import('../drawings/RecurringTip')).RecurringTip),
};
