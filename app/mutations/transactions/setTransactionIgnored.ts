/*
 * Defines the mutation that sets whether one transaction is ignored, without a wrapper.
 */
import { createMutation } from '~/graphql/createMutation';
import { SetTransactionIgnoredDocument } from './SetTransactionIgnored.generated';

export const setTransactionIgnored = createMutation(() => SetTransactionIgnoredDocument);
