export interface LoanAddress {
  address_line_1: string;
  address_line_2: string;
  city: string;
  state_province: string;
  postal_code: string;
  country: string;
}

/** The data that the user enters in the steps of a loan application. It is only kept in memory. */
export interface VelmorLoansFormState {
  firstName: string;
  lastName: string;
  emailAddress: string;
  phoneNumber: string;
  address: LoanAddress;
  residenceStatus: string;
  employmentStatus: string;
  /** In cents. */
  annualIncome: number;
  loanPurpose: string;
}

export interface LoanStepProps<Field extends keyof VelmorLoansFormState> {
  onContinue: (values: Pick<VelmorLoansFormState, Field>) => void;
}

export const EMPTY_APPLICATION: VelmorLoansFormState = {
  firstName: '',
  lastName: '',
  emailAddress: '',
  phoneNumber: '',
  address: {
    address_line_1: '',
    address_line_2: '',
    city: '',
    state_province: '',
    postal_code: '',
    country: '',
  },
  residenceStatus: '',
  employmentStatus: '',
  annualIncome: 0,
  loanPurpose: '',
};
