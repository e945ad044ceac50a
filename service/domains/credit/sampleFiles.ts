/*
 * Describes two invented credit histories, one mostly in order and one with serious problems.
 * Every date is counted back from `today`, so a sample shows the same story whenever it is
 * created. The facts cover accounts, inquiries, public records and moves, and the sample users
 * save them before their monitoring starts. Months in `late` must fall while the account was open,
 * or the report will not show them.
 */
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import type { FileFacts } from './creditFile.ts';

function datesFrom(today: string) {
  // Returns the given day of the month that lies `months` back. In June, `ago(8, 17)` is October
  // 17. Counting from the first of the month keeps the result independent of today's day.
  const ago = (months: number, day = 10) =>
    addDays(addMonths(startOfMonth(today), -months), day - 1);
  // Turns months ago into the "YYYY-MM" keys that the payment history looks up. In June, the key
  // 31 becomes a November. Object keys arrive as strings, hence `Number`.
  const late = (statuses: Record<number, string>) =>
    Object.fromEntries(
      Object.entries(statuses).map(([months, status]) => [ago(Number(months)).slice(0, 7), status]),
    );
  return { ago, late };
}

/**
 * The classification decides how an account is used: "REVOLVING" makes it a card for the identity
 * questions and for the usage in the score.
 */
const CARD = { type: 'Credit Card', classification: 'REVOLVING' } as const;
/**
 * Counts as a loan in the identity questions and does not affect card usage.
 */
const CAR_LOAN = { type: 'Auto Loan', classification: 'INSTALLMENT' } as const;

export function familyFile(today: string): FileFacts {
  const { ago, late } = datesFrom(today);
  // The numbers fit together. The closed car loan of 18,000 at 300 a month takes 60 months, which
  // is the time from month 118 to month 58. The store card's late payments, 31 and 44 months ago,
  // lie between its opening and closing. The open car loan starts two days after its inquiry,
  // while the second inquiry led to no account here.
  return {
    accounts: [
      {
        lender: 'VERIZON WIRELESS',
        digits: '7781',
        type: 'Cellular Phone',
        classification: 'OTHER',
        openedOn: ago(96, 13),
        balance: 164,
      },
      {
        ...CARD,
        lender: 'MAPLE & MAIN STORES',
        digits: '3046',
        openedOn: ago(112, 22),
        closedOn: ago(20, 4),
        limit: 2500,
        balance: 0,
        late: late({ 31: '30Late', 44: '30Late' }),
      },
      {
        ...CAR_LOAN,
        lender: 'PRAIRIE MOTOR CREDIT',
        digits: '8852',
        openedOn: ago(118, 6),
        closedOn: ago(58, 6),
        originalAmount: 18_000,
        paidMonthly: 300,
      },
      {
        ...CAR_LOAN,
        lender: 'TIMBERLINE AUTO FINANCE',
        digits: '2719',
        responsibility: 'Cosigner',
        openedOn: ago(8, 17),
        originalAmount: 14_400,
        paidMonthly: 240,
      },
    ],
    inquiries: [
      {
        date_of_inquiry: ago(8, 15),
        company_name: 'TIMBERLINE AUTO FINANCE',
        company_type: 'Auto Financing Companies',
      },
      {
        date_of_inquiry: ago(15, 24),
        company_name: 'CRESTLINE BANK',
        company_type: 'Bank Credit Cards',
      },
    ],
    records: [],
    moves: [
      {
        on: ago(12, 20),
        address: {
          address_line: '418 Larkspur Ln',
          city: 'Madison',
          state: 'WI',
          zipcode: '53711',
        },
      },
    ],
  };
}

export function troubledFile(today: string): FileFacts {
  const { ago, late } = datesFrom(today);
  // Shared by the two loans that are not for cars, each of which adds its own type.
  const loan = { classification: 'INSTALLMENT' } as const;
  // Late payments get worse over time, so read the keys from high to low. The closed card goes
  // from 60 days late in month 28 to a charge-off in month 26, its closing month, which the report
  // still includes. The open card's balance of 1742 exceeds its limit of 1500. All four inquiries
  // are less than 24 months old and cost 32 points together. The public records appear in the
  // report but do not affect the score.
  return {
    accounts: [
      {
        ...CARD,
        lender: 'IRONWOOD CARD SERVICES',
        digits: '6117',
        openedOn: ago(50, 8),
        limit: 1500,
        balance: 1742,
        late: late({ 4: '30Late', 9: '60Late', 10: '30Late' }),
      },
      {
        ...CARD,
        lender: 'BLUEJAY RETAIL BANK',
        digits: '0925',
        openedOn: ago(74, 19),
        closedOn: ago(26, 27),
        limit: 900,
        balance: 0,
        late: late({ 26: 'ChargeOff', 27: '90Late', 28: '60Late' }),
      },
      {
        ...CAR_LOAN,
        lender: 'PRAIRIE MOTOR CREDIT',
        digits: '4460',
        openedOn: ago(21, 3),
        originalAmount: 19_200,
        paidMonthly: 270,
        late: late({ 4: '30Late' }),
      },
      {
        ...loan,
        type: 'Education Loan',
        lender: 'QUILLFIELD EDUCATION',
        digits: '7308',
        openedOn: ago(122, 25),
        originalAmount: 32_000,
        paidMonthly: 150,
      },
      {
        ...loan,
        type: 'Personal Loan',
        lender: 'STONEBRIDGE LENDING',
        digits: '5591',
        openedOn: ago(6, 14),
        originalAmount: 6000,
        paidMonthly: 140,
      },
    ],
    inquiries: [
      {
        date_of_inquiry: ago(2, 9),
        company_name: 'SUMMIT CARD SERVICES',
        company_type: 'Bank Credit Cards',
      },
      {
        date_of_inquiry: ago(6, 11),
        company_name: 'STONEBRIDGE LENDING',
        company_type: 'Personal Loan Companies',
      },
      {
        date_of_inquiry: ago(6, 5),
        company_name: 'NORTHLINE CREDIT UNION',
        company_type: 'Credit Unions',
      },
      {
        date_of_inquiry: ago(21, 2),
        company_name: 'PRAIRIE MOTOR CREDIT',
        company_type: 'Auto Financing Companies',
      },
    ],
    records: [
      {
        filed_date: ago(24, 16),
        type: 'Civil Judgment',
        court: 'DANE COUNTY CIRCUIT COURT',
        reference_number: 'SC004417',
      },
      {
        filed_date: ago(72, 7),
        type: 'Chapter 13 Bankruptcy',
        court: 'US BANKRUPTCY COURT',
        reference_number: 'BK011852',
      },
    ],
    moves: [],
  };
}
