/*
 * Defines the mutation that snoozes a to-do card.
 */
import { createMutation } from '~/graphql/createMutation';
import { SnoozeTodoCardDocument } from './SnoozeTodoCard.generated';

export const snoozeTodoCard = createMutation(() => SnoozeTodoCardDocument);
