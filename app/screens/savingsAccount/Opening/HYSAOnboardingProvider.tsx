/*
 * Holds the onboarding answers in React state and shares them with the steps through a context.
 * Each step reads `data` and adds its own part with `updateData`, which lets later steps use
 * earlier answers.
 */
import { createContext, use, useCallback, useMemo, useState, type ReactNode } from 'react';

/**
 * Null means that the question has not been answered, or that the value has not been received yet.
 */
export interface HYSAOnboardingData {
  legalFirstName: string | null;
  legalLastName: string | null;
  phoneNumber: string | null;
  address: { street: string; city: string; state: string; zip: string } | null;
  /** An ISO date, for example `1990-01-31`. */
  dateOfBirth: string | null;
  ssnToken: string | null;
  requestOpenHYSAStatus: string | null;
  employmentStatus: string | null;
  occupationChoiceId: string | null;
  occupationChoiceName: string | null;
  sourceAccountId: string | null;
  initialFundingAmountCents: number | null;
  savingsPlanId: string | null;
  enableSmartSavings: boolean;
}

const EMPTY: HYSAOnboardingData = {
  legalFirstName: null,
  legalLastName: null,
  phoneNumber: null,
  address: null,
  dateOfBirth: null,
  ssnToken: null,
  requestOpenHYSAStatus: null,
  employmentStatus: null,
  occupationChoiceId: null,
  occupationChoiceName: null,
  sourceAccountId: null,
  initialFundingAmountCents: null,
  savingsPlanId: null,
  enableSmartSavings: false,
};

interface Answers {
  data: HYSAOnboardingData;
  updateData: (changes: Partial<HYSAOnboardingData>) => void;
}

/**
 * The null default lets `useHYSAOnboarding` detect that no provider is above it.
 */
const Context = createContext<Answers | null>(null);

/**
 * Keeps the applicant's answers until the flow ends. They identify a person, so they must not
 * appear in route parameters or storage.
 */
export function HYSAOnboardingProvider({ children }: { children: ReactNode }) {
  const [data, setData] = useState(EMPTY);
  // Merging into the latest state means that two updates in a row both survive. Fields not named
  // in `changes` keep their values, but `address` is replaced as a whole.
  const updateData = useCallback<Answers['updateData']>(
    (changes) => setData((before) => ({ ...before, ...changes })),
    [],
  );
  return (
    <Context value={useMemo(() => ({ data, updateData }), [data, updateData])}>{children}</Context>
  );
}

/**
 * Throws outside the provider, so callers never have to handle missing answers.
 */
export function useHYSAOnboarding(): Answers {
  const answers = use(Context);
  if (!answers) throw new Error('useHYSAOnboarding must be used within a HYSAOnboardingProvider');
  return answers;
}
