/*
 * Defines the mutation that sets a transaction's note, without a wrapper.
 */
import { createMutation } from '~/graphql/createMutation';
import { SetTransactionNoteDocument } from './SetTransactionNote.generated';

export const setNote = createMutation(() => SetTransactionNoteDocument);
