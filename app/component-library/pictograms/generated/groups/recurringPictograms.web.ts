import { onDemand } from '~/component-library/icons/onDemand';

export const recurringPictograms = {
  nothingDue: onDemand(async () => (await import('../drawings/NothingDue')).NothingDue),
  paydayView: onDemand(async () => (await import('../drawings/PaydayView')).PaydayView),
  recurringTip: onDemand(async () => (await import('../drawings/RecurringTip')).RecurringTip),
};
