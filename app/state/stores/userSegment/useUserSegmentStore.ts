import { createStore } from '../createStore';

export interface UserSegment {
  satisfiedWithSavings: boolean | null;
  savingsObstacle: 'flexible_spending' | 'bills' | null;
}

/**
 * The user's answers on the welcome screens. The app sends them to the service after the sign-up.
 */
export const useUserSegmentStore = createStore<UserSegment>(
  { id: 'userSegment', persistToDeviceStorage: false },
  () => ({ satisfiedWithSavings: null, savingsObstacle: null }),
);
