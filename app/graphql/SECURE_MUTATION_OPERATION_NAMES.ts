/** Mutations that carry credentials or identity data. They are sent to a separate endpoint. */
export const SECURE_MUTATION_OPERATION_NAMES: ReadonlySet<string> = new Set([
  'EnrollVelmorExperianUser',
  'RequestCancelV3',
  'SubmitBillCredentials',
  'SubmitBillMFA',
  'SubmitBillNegotiation',
  'SubmitMissingCancellationInformation',
  'SubmitVelmorLoansLead',
]);
