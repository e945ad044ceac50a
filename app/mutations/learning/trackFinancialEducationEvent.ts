/*
 * Defines the mutation that records an event from the financial education center.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateFinancialEducationCenterEventDocument } from './CreateFinancialEducationCenterEvent.generated';

export const trackFinancialEducationEvent = createMutation(
  () => CreateFinancialEducationCenterEventDocument,
);
