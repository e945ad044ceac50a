/*
 * Defines the mutation that marks the events of the notification feed as read.
 */
import { createMutation, type RunMutation } from '~/graphql/createMutation';
import {
  MarkNotificationFeedEventsReadDocument,
  type MarkNotificationFeedEventsReadMutation as Data,
  type MarkNotificationFeedEventsReadMutationVariables as Variables,
} from './MarkNotificationFeedEventsRead.generated';

export const markNotificationFeedEventsRead = createMutation(() => ({
  query: MarkNotificationFeedEventsReadDocument,
  // Callers pass no arguments. The empty input names no events, so a caller can't pick out single
  // ones.
  wrap: (run: RunMutation<Data, Variables>) => () => run({ input: {} }),
}));
