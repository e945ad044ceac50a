import { createContext, use, useState } from 'react';
import { EMPTY_APPLICATION, type VelmorLoansFormState } from '~/models/offers/VelmorLoansFormState';
import type { LoanOffers } from '~/screens/loans/outcomes/VelmorLoansOffers';
import type { VelmorLoansInitialDataQuery } from './VelmorLoansInitialData.generated';

export type Applicant = NonNullable<VelmorLoansInitialDataQuery['viewer']>;

export interface Outcome {
  offers?: LoanOffers | null | undefined;
  leadStatus?: string | undefined;
}

/**
 * Returns the state that the flow's screens share. Until the user submits a new application,
 * `outcome` is the result of their previous application.
 */
export function useLoansFlowState(viewer: Applicant) {
  const lead = viewer.velmorLoans?.mostRecentLead;
  const [formState, setFormState] = useState(EMPTY_APPLICATION);
  const [outcome, setOutcome] = useState<Outcome>({
    offers: lead?.offers,
    leadStatus: lead?.status,
  });
  const addToApplication = (values: Partial<VelmorLoansFormState>) =>
    setFormState((before) => ({ ...before, ...values }));
  return { viewer, formState, addToApplication, outcome, setOutcome };
}

export const LoansFlow = createContext<ReturnType<typeof useLoansFlowState> | null>(null);

export const useLoansFlow = () => use(LoansFlow)!;
