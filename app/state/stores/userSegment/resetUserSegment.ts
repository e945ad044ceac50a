/*
 * Sets both answers back to null by replacing the whole state.
 */
import { useUserSegmentStore } from './useUserSegmentStore';

export const resetUserSegment = (): void =>
  useUserSegmentStore.setState(useUserSegmentStore.getInitialState(), true);
