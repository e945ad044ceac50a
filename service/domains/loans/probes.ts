/*
 * Supplies sample addresses and input values for the loan part of the service. The values fit the
 * rules in `readApplication`: the income is above the minimum, the street has a number, and the
 * state is one where loans are offered.
 */
import type { Probes } from '../../domain.ts';
import { DOCUMENTS } from './documents.ts';
import { LENDER_PATH } from './offerLinks.ts';

export default {
  // The addresses follow the keys of `DOCUMENTS`, so a new document is included without a change
  // here.
  addresses: () =>
    Object.fromEntries(
      Object.keys(DOCUMENTS).map((name) => [`${LENDER_PATH}/documents/${name}`, {}]),
    ),
  values: {
    'SubmitVelmorLoansLeadInput.email': 'sam@example.com',
    'SubmitVelmorLoansLeadInput.residenceStatus': 'rent',
    'SubmitVelmorLoansLeadInput.ssn': '666123456',
    'SubmitVelmorLoansLeadInput.dob': '1988-04-12',
    'SubmitVelmorLoansLeadInput.annualIncome': 9_000_000,
    'SubmitVelmorLoansLeadInput.phoneNumber': '(608) 555 0142',
    'SubmitVelmorLoansLeadInput.employmentStatus': 'employed',
    'SubmitVelmorLoansLeadInput.loanPurpose': 'auto',
    'SubmitVelmorLoansLeadInput.consentedToVelmorLoansDisclosures': true,
    'VelmorLoansAddressInput.address_line_1': '18 Elm Ave',
    'VelmorLoansAddressInput.state_province': 'WI',
    'VelmorLoansAddressInput.country': 'US',
  },
} satisfies Probes;
