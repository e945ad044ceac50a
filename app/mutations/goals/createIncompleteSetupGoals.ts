/*
 * Sends several incomplete goals in one CreateIncompleteSetupGoals request, wrapping the caller's
 * list under the goals key.
 */
import { createMutation } from '~/graphql/createMutation';
import type { IncompleteSetupGoalInput } from '~/graphql/schema.generated';
import { CreateIncompleteSetupGoalsDocument } from './CreateIncompleteSetupGoals.generated';

const send = createMutation(() => CreateIncompleteSetupGoalsDocument);

export const createIncompleteSetupGoals = (goals: IncompleteSetupGoalInput[]) => send({ goals });
