/**
 * The Social Security numbers of the loan partner's test applicants. `SsnInput` rejects them in
 * production, because no person has such a number.
 */
export const VELMOR_LOANS_TEST_SSN_VALUES: readonly string[] = ['987-65-4320', '987-65-4321'];
