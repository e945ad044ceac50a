import { createStore } from '../createStore';

/** Contains the number of notifications that the user has not read yet. */
export const useNotificationsBadgeCountStore = createStore(
  { id: 'notificationsBadgeCount', persistToDeviceStorage: false },
  () => ({ total: 0 }),
);

export const setTotal = (total: number): void =>
  useNotificationsBadgeCountStore.setState({ total });
