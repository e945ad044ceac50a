/*
 * Defines the mutation that creates an event log entry.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateEventLogDocument } from './CreateEventLog.generated';

export const createEventLog = createMutation(() => CreateEventLogDocument);
