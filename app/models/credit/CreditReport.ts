import type { AccountClassification, AccountResponsibility, AccountStatus } from './bureauValues';

/** An amount in whole dollars, not in cents. */
export type Dollars = number | string | null | undefined;

type Text = string | null | undefined;

/** The payment statuses of one year, for example `{ calendar_year: '2024', January: 'OK' }`. */
export type PaymentHistoryYear = Readonly<Record<string, string | number | null | undefined>>;

export interface Creditor {
  name?: Text;
  address?: Text;
  city?: Text;
  state?: Text;
  zipcode?: Text;
  phone?: Text;
}

/** An account as the credit bureau sends it. Any field may be missing. */
export interface BureauAccount {
  type?: Text;
  name?: Text;
  number?: Text;
  balance?: Dollars;
  limit?: Dollars;
  original_amount?: Dollars;
  open_closed?: AccountStatus | null;
  classification?: AccountClassification | null;
  responsibility?: AccountResponsibility | null;
  date_opened?: Text;
  status_date?: Text;
  payment_histories?: readonly PaymentHistoryYear[] | null;
  creditor?: Creditor | null;
}

export interface CreditAccount extends BureauAccount {
  originalIndex: number;
  identifyingHash: string;
  carvolinUserDefinedAlias?: string | null;
}

export interface Inquiry {
  date_of_inquiry?: Text;
  company_name?: Text;
  company_type?: Text;
}

export interface PublicRecord {
  filed_date?: Text;
  type?: Text;
  record_type?: Text;
  court?: Text;
  reference_number?: Text;
}

export interface BureauReport {
  report_date?: Text;
  accounts?: readonly BureauAccount[] | null;
  inquiries?: readonly Inquiry[] | null;
  public_records?: readonly PublicRecord[] | null;
}

export interface CreditReport extends BureauReport {
  accounts: readonly CreditAccount[];
}

export interface ScorePoint {
  /** A number as text: the score, or a code that says why there is none. */
  score: string;
  score_date: string;
  score_rating?: string;
}

export interface CreditFulfillmentFailure {
  date: string;
  originalMessage: string | null;
  publicMessage: string | null;
  warrantsReenrollment: boolean;
}

export interface ExperianSubscription {
  isEnrolledWithExperian: boolean;
  isVerifiedWithExperian: boolean;
  supportPhoneNumber: string | null;
  subscriptionSource: string | null;
  velmorHistoricalCreditDataUrl: string | null;
  nextScoreDate: string | null;
  nextReportDate: string | null;
}
