/*
 * Defers the Android drawings for recurring payments until `drawOnDemand` calls their loaders,
 * which return the component directly.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const recurringPictograms = {
  nothingDue: drawOnDemand(() => require('../drawings/NothingDue').NothingDue),
  paydayView: drawOnDemand(() => require('../drawings/PaydayView').PaydayView),
  recurringTip: drawOnDemand(() => require('../drawings/RecurringTip').RecurringTip),
};
