/*
 * Supplies the help articles on budgets, transactions, widgets and linked accounts. Most bodies
 * are plain paragraphs, but the budget article also has sections with an `id`, which the app can
 * open directly. Numeric keys are listed first and in ascending order, then the named ones as
 * written, so 1012 comes before the budget article on the help page although it stands below it
 * here.
 */
import type { Articles } from '../Article.ts';

/**
 * Keys and section ids are part of the addresses that the app opens, so renaming one breaks its
 * link; the help test compares them with the app's list. That test recognizes four digits, or
 * lowercase words joined by hyphens, so a new key should have one of these forms. An example for
 * the first paragraph: with planned earnings of $4,000, $1,500 spent, and a daily average of $50
 * for 10 days left, the projected savings are 4,000 - 1,500 - 500 = $2,000.
 */
export const everyday: Articles = {
  'faqs-budgets-in-velmor-money': [
    'Budgets in Velmor Money',
    'Your projected savings are this month’s planned earnings, minus what you have spent so far with bills, minus what you are likely still to spend: your daily average of the past 30 days for each day that is left.',
    {
      id: 'budget-plan',
      heading: 'How is my budget plan calculated?',
      paragraphs: [
        'Your earnings are divided into bills, spending and your savings target, and the three always add up to them. When you raise one line, the savings target takes the change.',
        'A new month starts as a copy of the latest plan. Changes never touch earlier months.',
      ],
    },
    {
      id: 'spending-budget',
      heading: 'What is included in my spending budget?',
      paragraphs: [
        'Every expense outside the Bills & Utilities category, less refunds. Transfers, payments to your linked cards and whatever you ignored from budgets don’t count.',
      ],
    },
    {
      id: 'category-budgets',
      heading: 'How do category budgets work?',
      paragraphs: [
        'A category budget sets part of your spending aside for one category. All other categories share “Everything Else”.',
        'Adding or raising a category budget takes from Everything Else first, and from your savings target once that is used up.',
      ],
    },
  ],
  1012: [
    'Tax deductible transactions',
    'Open a transaction and switch on “Tax Deductible” to keep track of it for tax time. The filter on the Transactions tab can show only those, and you can export that list.',
    'The mark is a note for yourself and changes no total. Whether something really is deductible is a question for a tax professional.',
  ],
  'velmor-money-widgets': [
    'Home screen widgets',
    'Widgets are small views of your money for your phone’s home screen.',
    'This version of the app has none to add yet. The same figures are on your dashboard.',
  ],
  1029: [
    'Apple Card and Apple Savings',
    'To link these accounts directly, allow access on an iPhone under Settings > Apps > Velmor Money > Wallet, then choose “Plaid Link” in the app.',
    'On Android, export a monthly statement as a CSV file and import it instead. Importing the same statement again won’t create duplicates.',
    'In this version banks are simulated, and no real account is contacted.',
  ],
  1031: [
    'Why can’t Velmor Money cancel this?',
    'Some services only take a cancellation from the account holder, and some are billed through an app store that we can’t reach.',
    'For those we show you the quickest way to do it yourself. When you are done, mark the subscription as canceled on the Recurring tab.',
  ],
  1030: [
    'Why isn’t my account updating?',
    'Your bank may want you to log in again, may be having trouble, or may have stopped sharing data. Open “Linked Accounts” in the settings: a connection that needs you says so, and “Fix Connection” repairs it.',
    'Until then you see the last balance and transactions that arrived. If your bank is no longer supported, you can hide its accounts there.',
    'In this version banks are simulated, and some of them fail on purpose.',
  ],
};
