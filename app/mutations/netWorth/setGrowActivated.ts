/*
 * Defines the mutation that sets whether Grow is activated.
 */
import { createMutation } from '~/graphql/createMutation';
import { SetGrowActivatedDocument } from './SetGrowActivated.generated';

export const setGrowActivated = createMutation(() => SetGrowActivatedDocument);
