/*
 * Explains an account's classification and responsibility to the user in full sentences. Two maps,
 * keyed by the bureau's values, hold the texts, and two small functions look them up. A value
 * without an entry, including `null`, yields `undefined`, so callers must be ready to show no
 * description.
 */
import { AccountClassification, AccountResponsibility } from './bureauValues';

/**
 * The key type is `unknown` so that `get` accepts any string, `null` or `undefined` without a
 * cast. The price is that the compiler does not report an enum member that has no text here.
 */
const CLASSIFICATIONS = new Map<unknown, string>([
  [
    AccountClassification.Revolving,
    'A credit line that can be repeatedly drawn down, paid back, and then drawn down again in the future - without the need to reapply each time. Credit cards are the most popular form of revolving credit.',
  ],
  [
    AccountClassification.Installment,
    'A loan where you borrow a set amount of money at once and then pay it back in a fixed number of payments called "Installments".',
  ],
  [
    AccountClassification.RealEstate,
    'A real estate loan is typically backed by the value of the property.',
  ],
  [
    AccountClassification.Collection,
    'This account represents debt that has been sent to a collection agency.',
  ],
  [
    AccountClassification.Other,
    'This account does not fall into any of the popular classifications (Revolving, Installment, Real Estate, or Collections)',
  ],
]);

const RESPONSIBILITIES = new Map<unknown, string>([
  [AccountResponsibility.Undesignated, 'The account responsibility is not available.'],
  [
    AccountResponsibility.Individual,
    'You are the primary holder on this account and bear full responsibility.',
  ],
  [AccountResponsibility.Joint, 'Responsibility is shared with another party.'],
  [
    AccountResponsibility.AuthorizedUser,
    'As an authorized user you have access to this debt but the primary holder bears the responsibility for paying it on time.',
  ],
  [
    AccountResponsibility.Cosigner,
    'As a cosigner on this account you bear responsibility for it if the person you consigned for fails to pay on time.',
  ],
  [
    AccountResponsibility.OnBehalfOf,
    'You are acting on behalf of another party with respect to this account.',
  ],
  [
    AccountResponsibility.Signer,
    'As a signer, you bear responsibility with the cosigner for this debt.',
  ],
  [
    AccountResponsibility.Terminated,
    'You were removed from being an authorized user on this account.',
  ],
  [
    AccountResponsibility.Business_Commercial,
    'This account is tied to a business or commercial use.',
  ],
  [AccountResponsibility.Deceased, 'The primary account holder is deceased.'],
]);

export const getAccountClassificationDescription = (classification: string | null | undefined) =>
  CLASSIFICATIONS.get(classification);

/**
 * Expects the bureau's spelling, not the name of the enum member: `Joint Account` finds a text,
 * `Joint` does not. `Undesignated` has a text of its own, unlike a missing value.
 */
export const getAccountResponsibilityDescription = (responsibility: string | null | undefined) =>
  RESPONSIBILITIES.get(responsibility);
