/*
 * Defines the mutation that dismisses a to-do card.
 */
import { createMutation } from '~/graphql/createMutation';
import { DismissTodoCardDocument } from './DismissTodoCard.generated';

export const dismissTodoCard = createMutation(() => DismissTodoCardDocument);
