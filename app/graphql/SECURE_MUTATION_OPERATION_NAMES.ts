/** Mutations that carry credentials or identity data go to an endpoint of their own. */
export const SECURE_MUTATION_OPERATION_NAMES: ReadonlySet<string> = new Set([
  'EnrollVelmorExperianUser',
  'RequestCancelV3',
  'SubmitBillCredentials',
  'SubmitBillMFA',
  'SubmitBillNegotiation',
  'SubmitMissingCancellationInformation',
  'SubmitVelmorLoansLead',
]);
