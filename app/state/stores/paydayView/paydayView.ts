import { createStore } from '../createStore';

/**
 * Whether upcoming charges are shown until the next paycheck instead of for the next seven days.
 */
export const useRecurringStore = createStore(
  { id: 'recurring', persistToDeviceStorage: false },
  () => ({ paydayView: false }),
);

export const setPaydayView = (paydayView: boolean): void =>
  useRecurringStore.setState({ paydayView });
