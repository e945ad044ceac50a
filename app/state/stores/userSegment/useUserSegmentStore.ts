import { createStore } from '../createStore';

export interface UserSegment {
  satisfiedWithSavings: boolean | null;
  savingsObstacle: 'flexible_spending' | 'bills' | null;
}

/** The user's answers from before signing up, kept until there is an account. */
export const useUserSegmentStore = createStore<UserSegment>(
  { id: 'userSegment', persistToDeviceStorage: false },
  () => ({ satisfiedWithSavings: null, savingsObstacle: null }),
);
