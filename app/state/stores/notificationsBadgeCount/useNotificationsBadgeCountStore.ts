import { createStore } from '../createStore';

/** How many notifications the user has not read yet. */
export const useNotificationsBadgeCountStore = createStore(
  { id: 'notificationsBadgeCount', persistToDeviceStorage: false },
  () => ({ total: 0 }),
);

export const setTotal = (total: number): void =>
  useNotificationsBadgeCountStore.setState({ total });
