import { createStore } from '../createStore';

/** Upcoming charges show until the next paycheck, or for the next seven days. */
export const useRecurringStore = createStore(
  { id: 'recurring', persistToDeviceStorage: false },
  () => ({ paydayView: false }),
);

export const setPaydayView = (paydayView: boolean): void =>
  useRecurringStore.setState({ paydayView });
