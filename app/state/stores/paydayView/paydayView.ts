import { createStore } from '../createStore';

/**
 * If `paydayView` is true, the app first shows the upcoming charges until the next paycheck.
 * Otherwise, it shows those of the next seven days.
 */
export const useRecurringStore = createStore(
  { id: 'recurring', persistToDeviceStorage: false },
  () => ({ paydayView: false }),
);

export const setPaydayView = (paydayView: boolean): void =>
  useRecurringStore.setState({ paydayView });
