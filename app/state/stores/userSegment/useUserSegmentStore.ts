import { createStore } from '../createStore';

export interface UserSegment {
  satisfiedWithSavings: boolean | null;
  savingsObstacle: 'flexible_spending' | 'bills' | null;
}

/** Answers that wait for an account to belong to. */
export const useUserSegmentStore = createStore<UserSegment>(
  { id: 'userSegment', persistToDeviceStorage: false },
  () => ({ satisfiedWithSavings: null, savingsObstacle: null }),
);
