type Maybe<Value> = Value | null | undefined;

export interface NextCharge {
  chargeDate?: Maybe<string>;
  chargeAmount?: Maybe<number>;
  chargeAmountIsEstimate?: Maybe<boolean>;
  chargeAmountFluctuates?: Maybe<boolean>;
  minAmount?: Maybe<number>;
  maxAmount?: Maybe<number>;
}

export interface LastTransaction {
  amount?: Maybe<number>;
  account?: Maybe<{ name?: Maybe<string>; institution?: Maybe<{ short_name?: Maybe<string> }> }>;
}

/** All fields are optional, because each screen only queries the fields that it needs. */
export interface RecurringCharge {
  custom_name?: Maybe<string>;
  service_type?: Maybe<string>;
  active?: Maybe<boolean>;
  manual?: Maybe<boolean>;
  amount?: Maybe<number>;
  /** Charges per year. */
  frequency?: Maybe<number>;
  end_date?: Maybe<string>;
  nextCharge?: Maybe<NextCharge>;
  lastTransaction?: Maybe<LastTransaction>;
}
