/*
 * Sets one answer and keeps the other; the value's type follows the chosen attribute.
 */
import { useUserSegmentStore, type UserSegment } from './useUserSegmentStore';

export const setUserSegmentAnswer = <Attribute extends keyof UserSegment>(
  attribute: Attribute,
  value: UserSegment[Attribute],
): void => useUserSegmentStore.setState({ [attribute]: value });
