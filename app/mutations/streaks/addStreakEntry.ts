/*
 * Defines the mutation that adds an entry to a streak.
 */
import { createMutation } from '~/graphql/createMutation';
import { AddStreakEntryDocument } from './AddStreakEntry.generated';

export const addStreakEntry = createMutation(() => AddStreakEntryDocument);
