import { onDemand } from '~/component-library/icons/onDemand';

export const recurringPictograms = {
  nothingDue: onDemand(() => require('../drawings/NothingDue').NothingDue),
  paydayView: onDemand(() => require('../drawings/PaydayView').PaydayView),
  recurringTip: onDemand(() => require('../drawings/RecurringTip').RecurringTip),
};
