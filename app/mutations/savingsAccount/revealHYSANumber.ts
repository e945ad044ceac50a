/*
 * Defines the mutation that reveals the number of an HYSA.
 */
import { createMutation } from '~/graphql/createMutation';
import { RevealHysaNumberDocument } from './RevealHYSANumber.generated';

export const revealHYSANumber = createMutation(() => RevealHysaNumberDocument);
