import type { Try } from '~/graphql/withRequestKey';
import { createStore } from '../createStore';

export interface HomeAddress {
  address_line_1: string;
  address_line_2: string;
  city: string;
  state: string;
  zip: string;
}

/** The user's input as the form shows it, such as "04/30/2021" and "$340,000". */
export interface PropertyMortgageState {
  /** The start of the mortgage, or the purchase date if there is no mortgage. */
  startDate: string | null;
  loanAmount: string | null;
  remainingBalance: string | null;
  /** An empty text means that the user skipped this question. */
  interestRate: string | null;
  currentPrice: string | null;
  name: string | null;
  purchasePrice: string | null;
  mortgageId: string | null;
  address: HomeAddress | null;
  linkedNewMortgage: boolean;
  editAddressId: string | null;
  /**
   * The last request to add a home, if its response was lost. If the user then changes something,
   * the next request corrects that home instead of adding another.
   */
  lastTry: Try | null;
}

const INITIAL: PropertyMortgageState = {
  startDate: null,
  loanAmount: null,
  remainingBalance: null,
  interestRate: null,
  currentPrice: null,
  name: null,
  purchasePrice: null,
  mortgageId: null,
  address: null,
  linkedNewMortgage: false,
  editAddressId: null,
  lastTry: null,
};

export const usePropertyMortgageStore = createStore<PropertyMortgageState>(
  {
    id: 'propertyMortgage',
    persistToDeviceStorage: false,
    redactFromLogging: ['name', 'address', 'lastTry'],
  },
  () => INITIAL,
);

const setterOf =
  <Field extends keyof PropertyMortgageState>(field: Field) =>
  (value: PropertyMortgageState[Field]): void =>
    usePropertyMortgageStore.setState({ [field]: value });

export const setStartDate = setterOf('startDate');
export const setLoanAmount = setterOf('loanAmount');
export const setRemainingBalance = setterOf('remainingBalance');
export const setInterestRate = setterOf('interestRate');
export const setCurrentPrice = setterOf('currentPrice');
export const setName = setterOf('name');
export const setPurchasePrice = setterOf('purchasePrice');
export const setMortgageId = setterOf('mortgageId');
export const setAddress = setterOf('address');
export const setLinkedNewMortgage = setterOf('linkedNewMortgage');
export const setEditAddressId = setterOf('editAddressId');
export const setLastTry = setterOf('lastTry');

export const resetPropertyMortgageState = (): void => usePropertyMortgageStore.setState(INITIAL);
