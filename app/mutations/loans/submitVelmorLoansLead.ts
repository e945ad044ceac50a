/*
 * Defines the mutation that submits a lead for Velmor loans.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitVelmorLoansLeadDocument } from './SubmitVelmorLoansLead.generated';

export const submitVelmorLoansLead = createMutation(() => SubmitVelmorLoansLeadDocument);
