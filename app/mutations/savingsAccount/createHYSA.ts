/*
 * Defines the mutation that creates an HYSA.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateHysaDocument } from './CreateHYSA.generated';

export const createHYSA = createMutation(() => CreateHysaDocument);
