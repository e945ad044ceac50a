export const SCORE_TEXT_THRESHOLDS = { EXCELLENT_MIN: 781, GOOD_MIN: 661, FAIR_MIN: 601 };
/**
 * The lowest scores for each group of credit offers. They differ from `SCORE_TEXT_THRESHOLDS`,
 * because lenders use other limits than the credit bureau.
 */
export const SCORE_OFFER_THRESHOLDS = { EXCELLENT_MIN: 740, GOOD_MIN: 670, FAIR_MIN: 580 };

export const ACCOUNT_AGE = { A_MIN_YEARS: 5, B_MIN_YEARS: 2 };
export const ACCOUNT_AGE_WEIGHTS = { AVERAGE: 0.75, OLDEST: 0.25 };
export const ACCOUNT_MIX = { A_MIN_OPEN_ACCOUNTS: 8, B_MIN_OPEN_ACCOUNTS: 5 };
export const INQUIRY = { A_MAX_INQUIRIES: 0, B_MAX_INQUIRIES: 2, C_MAX_INQUIRIES: 5 };
export const PAYMENT_HISTORY = { A_MAX_SCORE: 2, B_MAX_SCORE: 4, C_MAX_SCORE: 10 };
export const LATE_PAYMENT_COUNT_COEFFICIENT = 6;
export const LATE_PAYMENT_PROPORTION_COEFFICIENT = 3;
export const LATE_PAYMENT_PROPORTION_OFFSET = 0.1;
export const UTILIZATION = { A_MAX: 0.1, B_MAX: 0.3, C_MAX: 0.6 };
export const DEROGATORY_MARKS = { A_MAX_RECORDS: 0, B_MAX_RECORDS: 1, C_MAX_RECORDS: 3 };
