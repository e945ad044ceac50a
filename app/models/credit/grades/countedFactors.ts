/*
 * Grades the factors that are plain counts: open accounts, inquiries and derogatory marks.
 * Conditions go from strictest to loosest, because `firstGrade` takes the first that holds.
 */
import { ACCOUNT_MIX, DEROGATORY_MARKS, INQUIRY } from '../thresholds';
import { firstGrade, getAssessment } from './CreditFactorAssessment';

/**
 * More accounts are better here, so the limits are minimums. With two conditions, even 0 open
 * accounts cannot fall below C.
 */
export const getAccountMixGrade = (openAccounts: number) =>
  firstGrade(
    openAccounts >= ACCOUNT_MIX.A_MIN_OPEN_ACCOUNTS,
    openAccounts >= ACCOUNT_MIX.B_MIN_OPEN_ACCOUNTS,
  );

export const getInquiryGrade = (count: number) =>
  firstGrade(
    count <= INQUIRY.A_MAX_INQUIRIES,
    count <= INQUIRY.B_MAX_INQUIRIES,
    count <= INQUIRY.C_MAX_INQUIRIES,
  );

export const getDerogatoryMarksGrade = (count: number) =>
  firstGrade(
    count <= DEROGATORY_MARKS.A_MAX_RECORDS,
    count <= DEROGATORY_MARKS.B_MAX_RECORDS,
    count <= DEROGATORY_MARKS.C_MAX_RECORDS,
  );

export const getAccountMixAssessment = (openAccounts: number) =>
  getAssessment(getAccountMixGrade(openAccounts));

export const getInquiryAssessment = (count: number) => getAssessment(getInquiryGrade(count));

export const getDerogatoryMarksAssessment = (count: number) =>
  getAssessment(getDerogatoryMarksGrade(count));
