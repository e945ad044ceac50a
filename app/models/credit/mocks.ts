/*
 * Builds a year of weekly scores and a credit report with an open card and a closed car loan.
 * Dates are derived from the current day, so the data does not become outdated.
 */
import { DateTime } from 'luxon';
import { AccountClassification, AccountResponsibility, AccountStatus } from './bureauValues';
import type { BureauReport, ScorePoint } from './CreditReport';

// Sample data. The app shows it only if a developer turns it on in the debug tools.

export function generateMockCreditScoreHistory(): ScorePoint[] {
  const end = DateTime.now();
  const start = end.minus({ months: 12 });
  // Counts the calendar weeks from the first to the last, both included. A distance of 52 weeks
  // gives 53 points.
  const weeks = Math.round(end.startOf('week').diff(start.startOf('week'), 'weeks').weeks) + 1;
  // The points run from oldest to newest, the reverse of what `getScoreChange` expects. The scores
  // are strings from 600 to 699.
  return Array.from({ length: weeks }, (_, week) => ({
    score_date: start.plus({ weeks: week }).toISO(),
    score: String(600 + Math.floor(Math.random() * 100)),
    score_rating: 'Excellerrible',
  }));
}

/**
 * These are getters, so each read builds new objects, and the random scores differ between two
 * reads. Keep the result if you need stable data.
 */
export const mocks = {
  get credit_data(): ScorePoint[] {
    return generateMockCreditScoreHistory();
  },
  get full_credit_data(): BureauReport {
    const now = DateTime.now();
    // Using last year places every payment month in the past, whatever the current month is. The
    // loan's last status, in September, comes before its closing date in October.
    const year = now.year - 1;
    const shared = {
      responsibility: AccountResponsibility.Individual,
      date_opened: `${year - 2}-04-12`,
    };
    return {
      report_date: now.toISODate(),
      inquiries: [],
      public_records: [],
      accounts: [
        {
          ...shared,
          name: 'MOCK CARD',
          number: 'XXXX0001',
          type: 'Credit Card',
          classification: AccountClassification.Revolving,
          open_closed: AccountStatus.Open,
          balance: '1800',
          limit: '2500',
          payment_histories: [
            {
              calendar_year: year,
              January: 'OK',
              February: '30Late',
              March: '60Late',
              April: '90Late',
              May: 'OK',
              June: 'No Data',
            },
          ],
        },
        {
          ...shared,
          name: 'MOCK MOTOR CREDIT',
          number: 'XXXX0002',
          type: 'Auto Loan',
          classification: AccountClassification.Installment,
          open_closed: AccountStatus.Closed,
          status_date: `${year}-10-01`,
          balance: '0',
          original_amount: '14000',
          payment_histories: [
            {
              calendar_year: year,
              July: '120PlusLate',
              August: 'Repossession',
              September: 'ChargeOff',
            },
          ],
        },
      ],
    };
  },
};
