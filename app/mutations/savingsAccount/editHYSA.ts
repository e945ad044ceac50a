/*
 * Defines the mutation that edits an existing HYSA.
 */
import { createMutation } from '~/graphql/createMutation';
import { EditHysaDocument } from './EditHYSA.generated';

export const editHYSA = createMutation(() => EditHysaDocument);
