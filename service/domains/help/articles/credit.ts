/*
 * Supplies the help articles about credit scores and reports, keyed by the id in their address. In
 * each entry the first string is the title and the rest are paragraphs. Since the keys are whole
 * numbers, JavaScript lists them in ascending order, not as written: 1002 comes before 1023 on the
 * help page. The shared texts must stand above `credit`, which uses them as soon as the module
 * loads.
 */
import type { Articles } from '../Article.ts';

/**
 * Shared so that the articles about scores and reports say this in the same words. The text is
 * searched too, so “simulated” finds the articles that include it.
 */
const SIMULATED =
  'In this version the credit bureau is simulated. Your report and score are worked out from your sample accounts, and no lender sees them.';

/**
 * Names the factors in the order of articles 1005 to 1010, which explain them one by one. A factor
 * added or renamed there has to be changed here as well, since this is plain text.
 */
const FACTORS =
  'Your report is graded on six factors: payment history, card usage, account age, account mix, hard inquiries and derogatory marks. Each grade reads Great, Good, Fair or Poor.';

/**
 * Returns the body without a title, because the two articles that spread it ask about different
 * scores. `model` appears only in the first paragraph: “a VantageScore from one bureau” in 1003,
 * “a FICO® Score from one bureau” in 1022.
 */
const differs = (model: string): string[] => [
  `You have many credit scores. The one here is a ${model} from one bureau. A lender may use another model, another bureau’s file, or another day’s data.`,
  'Differences between them are normal. What helps one score, such as paying on time and keeping card balances low, helps them all.',
  SIMULATED,
];

/**
 * The limits of the grades are written out as prose and are not calculated here, so they must be
 * kept in step with the grading by hand. Mind the edges: the 10% in the card usage example is
 * already Good, because Great means under 10%. For account age, an average of 4 years and an
 * oldest account of 12 give 3 + 3 = 6 years, which is Great.
 */
export const credit: Articles = {
  1001: [
    'What is a credit score?',
    'A number from 300 to 850 that sums up your credit report. Lenders use it to judge how likely you are to pay back what you borrow: the higher it is, the better the terms you tend to get.',
    'Looking at your own score never lowers it.',
    SIMULATED,
  ],
  1023: [
    'What is a FICO® Score?',
    'A FICO® Score is a kind of credit score that many lenders use. It runs from 300 to 850 and is calculated from your credit report alone: your income and savings play no part.',
    'Looking at your own score never lowers it.',
    SIMULATED,
  ],
  1011: [
    'What is a VantageScore?',
    'VantageScore is a scoring model that the three national credit bureaus developed together. It runs from 300 to 850.',
    'It reads the same report as other models but weighs it in its own way, so its number can differ from theirs.',
    SIMULATED,
  ],
  1003: ['Why is my score different from other places?', ...differs('VantageScore')],
  1022: ['Why is my FICO® Score different from other places?', ...differs('FICO® Score')],
  1002: [
    'What affects my score?',
    FACTORS,
    'Paying on time and using little of your card limits matter most. The grades are our own reading of your report, to show where a change would help; they don’t add up to the score.',
    SIMULATED,
  ],
  1024: [
    'What affects my FICO® Score?',
    'Above all whether you pay on time and how much you owe; then the length of your history, new credit, and the kinds of account you have.',
    FACTORS,
    SIMULATED,
  ],
  1025: [
    'How often is my score updated?',
    'You get a new score every week, and a new full report every 30 days.',
    'A report shows your balances as they were on the day it was issued, so a payment you made since then appears in the next one.',
    SIMULATED,
  ],
  1005: [
    'Payment history',
    'Whether you paid each account on time, month by month. A month counts as late from 30 days past due.',
    'The grade weighs recent late months most: one from last month counts six times as much as one from three years ago. It also counts what share of all your months were late. With none, the grade is Great.',
  ],
  1006: [
    'Card usage',
    'The balances of your open credit cards divided by their limits. Cards without a known limit are left out. $500 owed on limits of $5,000 is 10%.',
    'Under 10% is Great, under 30% Good, under 60% Fair, and anything more Poor. Using no card at all is Good, since it gives lenders less to go on.',
  ],
  1007: [
    'Account age',
    'How long you have had credit. The age shown is the average of your open accounts.',
    'The grade also counts accounts closed within the last ten years: three quarters of it is the average age, one quarter your oldest account. From five years it is Great, from two Good, and below that Fair.',
  ],
  1008: [
    'Account mix',
    'How many accounts you have open: cards, loans and others. Eight or more is Great, five or more Good, and fewer Fair.',
    'It is a small factor. Don’t open an account just to improve it.',
  ],
  1009: [
    'Hard inquiries',
    'A hard inquiry is recorded when a lender checks your credit because you applied for something. Looking at your score here is not one.',
    'None is Great, up to two Good, up to five Fair, and more Poor. Inquiries leave a report after about two years.',
  ],
  1010: [
    'Derogatory marks',
    'Public records on your report, such as a bankruptcy. They can stay for seven to ten years, and weigh less as they age.',
    'None is Great, one Good, up to three Fair, and more Poor.',
  ],
  1004: [
    'Something on my report is wrong',
    'You have the right to dispute it, free of charge, with the credit bureau that issued the report and with the lender that reported it. Name the account, say what is wrong, and include copies of anything that shows it.',
    'Velmor Money shows your report but can’t change it.',
    SIMULATED,
  ],
};
