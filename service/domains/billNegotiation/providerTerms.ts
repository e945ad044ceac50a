/*
 * Describes what a user must submit for a provider's bill and by how much a negotiation lowers its
 * price. The fields defined first are shared between the providers' forms, and `termsOf` picks an
 * entry by the service's slug. The resolvers give these fields to the client and
 * `submitNegotiation` checks the answers against the same ones, so a change here affects the form
 * and its check together.
 */
import { lookUp } from '../../support/lookUp.ts';
import { choices, field, type FormField } from '../forms/field.ts';
import type { ServiceRow } from '../services/rows.ts';

const holder = field('Text', 'accountHolder', 'Name on the account', { maxLength: 80 });
const phone = field('Phone', 'phone', 'Phone number');
const address = field('Address', 'address', 'Billing address');
/** Allows letters, spaces and hyphens, because some companies use them in account numbers. */
const accountNumber = field('Text', 'accountNumber', 'Account number', {
  minLength: 6,
  skipIfBillPhotoPresent: true,
  info: { title: 'Account number', content: 'It is at the top of your bill’s first page.' },
});
/**
 * `cannotMatchFieldId` refers to the id of the account number field above, so the two must be
 * renamed together.
 */
const pin = field('Password', 'accountPin', 'Account PIN', {
  maxLength: 24,
  cannotMatchFieldId: 'accountNumber',
});
const notes = field('Textarea', 'notes', 'Anything we should know? (optional)', {
  required: false,
  maxLength: 500,
});
const extendContract = field('Checkbox', 'extend_contract', 'I’m open to a longer contract', {
  required: false,
  description: 'Providers often keep their best rates for it.',
});
const fendWell = field('Checkbox', 'enableFendWell', 'Turn on FendWell', {
  required: false,
  subtitle: 'Keep your rate low',
  description: 'We monitor this bill and renegotiate it for you.',
  info: {
    title: 'FendWell',
    content:
      'With FendWell on, we keep an eye on this bill and renegotiate when a better rate comes up, for the same share of the savings.',
  },
});

/**
 * Applies where a provider's terms have no `fields`. If the user uploads a bill photo,
 * `submitNegotiation` leaves out the account number and checks the other five.
 */
export const DEFAULT_FIELDS = [holder, phone, accountNumber, address, notes, fendWell];

interface Terms {
  /** The provider login or bill photos that the negotiators need in addition to the form. */
  needs?: 'login' | 'photos';
  /**
   * If absent, as for `att`, submissions are checked against `DEFAULT_FIELDS`.
   */
  fields?: FormField[];
  /**
   * Makes the `negotiable` resolver answer `suggested` instead of `negotiable`.
   */
  isSuggested?: boolean;
  /**
   * Copied to the ticket as `is_partners` when the bill is submitted.
   */
  isPartners?: boolean;
  /** Asked once, after the user has submitted the bill. */
  question?: FormField[];
  /** The percentage by which a negotiation lowers the price. If it is 0, the negotiation fails. */
  percentOff: number;
}

export const USUAL_QUESTION = [
  field('Text', 'planName', 'Name of your current plan', { maxLength: 80 }),
];

/**
 * An entry without `needs` asks for neither a login nor photos. Listing a provider, as with
 * `t-mobile`, therefore also lifts the demand for photos that the fallback in `termsOf` makes.
 */
const TERMS: Record<string, Terms> = {
  verizon: {
    isSuggested: true,
    percentOff: 15,
    fields: [holder, phone, accountNumber, pin, address, extendContract, fendWell],
  },
  xfinity: {
    needs: 'login',
    isSuggested: true,
    isPartners: true,
    percentOff: 20,
    fields: [
      holder,
      field('Email', 'email', 'Email on the account', { maxLength: 255 }),
      address,
      extendContract,
      fendWell,
    ],
  },
  geico: {
    needs: 'photos',
    isSuggested: true,
    percentOff: 8,
    fields: [
      holder,
      field('Text', 'policyNumber', 'Policy number', { skipIfBillPhotoPresent: true }),
      field('Date', 'renewalDate', 'Renews on (optional)', { required: false }),
      field('Select', 'vehicles', 'Vehicles (optional)', {
        required: false,
        options: choices('1', '2', '3 or more'),
      }),
      field('Radio', 'deductible', 'Would you raise your deductible?', {
        options: choices('No', 'If it saves me money'),
        initialValue: 'No',
      }),
      fendWell,
    ],
    question: [field('Number', 'yearlyMiles', 'Miles you drive per year')],
  },
  att: { isSuggested: true, percentOff: 0 },
  spectrum: {
    needs: 'login',
    isSuggested: true,
    isPartners: true,
    percentOff: 12,
    question: USUAL_QUESTION,
  },
  't-mobile': { percentOff: 10 },
};

/**
 * A missing service and a slug without an entry both get the fallback, which needs photos and
 * takes 10 percent off. Callers therefore don't have to handle an absent result.
 */
export const termsOf = (service: ServiceRow | undefined): Terms =>
  lookUp(TERMS, service?.slug ?? '') ?? { needs: 'photos', percentOff: 10 };
