/*
 * Defines the mutation that requests the opening of an HYSA.
 */
import { createMutation } from '~/graphql/createMutation';
import { RequestOpenHysaDocument } from './RequestOpenHYSA.generated';

export const requestOpenHYSA = createMutation(() => RequestOpenHysaDocument);
