/*
 * Holds the texts about credit in the same form as the other shelves: three articles, a story and
 * a quiz. As the third shelf, it starts two places further when the items are mixed, so its quiz
 * is the first of its pieces to appear. The story has four slides and lasts 72 seconds with the
 * two that are added, while the quiz grows from three questions to eight slides and 96 seconds.
 * The slide after a question shows the right choice above `why`, so `why` only has to give the
 * reason.
 */
import { ACTIONS, type Shelf } from './pieces.ts';

/**
 * Must keep three articles, because together with the story and the quiz they give the five items
 * that the mixing expects. The amounts about card usage belong together: $1,200 and $300 on limits
 * of $2,000 and $8,000 are $1,500 of $10,000, or 15%, and without the second card $1,200 of $2,000
 * is 60%. In the quiz, $500 of $2,000 is 25%, the choice at index 1. The slug `credit-myths` is
 * repeated in `HEROES`, and `what-makes-a-score` and `card-usage` in `EDITORS_PICKS`, so rename
 * them in both places.
 */
export const credit: Shelf = {
  articles: [
    {
      slug: 'what-makes-a-score',
      title: 'What goes into a credit score',
      description: 'Five things count, and two of them count most.',
      picture: 'creditScore',
      action: ACTIONS.recurring,
      body: `A credit score estimates how likely you are to repay what you borrow. It is worked out from your credit report and usually runs from 300 to 850. Your income and your savings are not part of it.

## The two that count most

**Payment history** is whether you have paid on time. A payment can be reported once it is 30 days late, and can stay on your report for seven years.

**Amounts owed** is mainly how much of your card limits you use. Lower is better, and it recovers quickly when balances fall.

## The three that count less

- **Length of history.** Older accounts help. This one only takes time.
- **New credit.** Each application can cost a few points for some months.
- **Mix.** Having both cards and installment loans helps a little, but never enough to be worth a loan that you don't need.

## Why you have more than one score

There are three national credit bureaus, and not every lender reports to each. There are also several scoring models. So two scores from the same day can differ, and neither is wrong. Follow one of them over time instead of comparing them.

Looking at your own score never lowers it. If you do only one thing, make sure that every minimum payment is made on time.`,
    },
    {
      slug: 'card-usage',
      title: 'Card usage, explained',
      description: 'Why the day you pay can matter as much as the amount.',
      picture: 'scoreIncrease',
      action: ACTIONS.alert,
      body: `Card usage, also called utilization, is your card balances divided by your card limits. It is the part of a credit score that you can change fastest.

## Work it out

Say you have two cards:

- **$1,200** owed on a limit of $2,000, which is 60%
- **$300** owed on a limit of $8,000, which is under 4%

Together that is $1,500 of $10,000, or **15%**. Scores look at the total and at each card, so the first one can hold you back even though the total is fine.

You will often hear "stay under 30%". There is no cliff at that figure. Lower is simply better.

## Timing matters

Most issuers report the balance on your statement. You can pay in full every month and still show high usage. Paying part of it before the statement closes lowers the figure that is reported.

You never need to carry a balance or pay interest to build credit.

## Closing a card raises it

Pay off the second card and close it, and you owe $1,200 of $2,000. Your usage jumps from 15% to **60%** although you owe less than before. Closing a card can still be right if it has a fee or tempts you to overspend. Just do the math first.`,
    },
    {
      slug: 'read-your-report',
      title: 'How to check your credit report',
      description: 'What to look for, and what to do about a mistake.',
      picture: 'report',
      action: ACTIONS.accounts,
      body: `Your score is only as accurate as the report behind it. You have a legal right to free copies from each of the three national bureaus, and asking for them doesn't affect your score.

## Read it in four passes

1. **Personal details.** An old address is harmless. One where you never lived may mean that your file is mixed with somebody else's.
2. **Accounts.** You should recognize each one, though store cards often appear under a bank's name.
3. **Payments.** Look for late marks in months when you paid on time, and for debts listed twice.
4. **Inquiries.** Each hard inquiry should match an application that you made.

Balances are reported about once a month, so one that is a few weeks old is no mistake.

## Dispute what is wrong

Write to the bureau and to the company that reported it. Say which item is wrong and why, and include copies of your evidence. Disputing is free, and the bureau generally has 30 days to investigate.

Accurate information can't be disputed away, whatever a paid service promises. Most negative marks drop off after seven years and count less as they age.

## If an account isn't yours

Tell the lender, and freeze your credit at all three bureaus. A freeze is free, and you can lift it whenever you want to apply.`,
    },
  ],
  story: {
    slug: 'credit-myths',
    title: 'Four credit myths',
    description: 'Common advice that costs money or points.',
    picture: 'research',
    action: ACTIONS.recurring,
    slides: [
      [
        'creditScore',
        '## “Checking lowers my score”\n\nIt doesn’t. Only applying for credit leaves a hard inquiry.',
      ],
      [
        'cardAlert',
        '## “I should carry a balance”\n\nPaying in full builds the same history, without the interest.',
      ],
      [
        'cardAction',
        '## “Closing a card helps”\n\nIt takes away that card’s limit, so the same balances count as higher usage.',
      ],
      [
        'payday',
        '## “A raise will lift it”\n\nIncome isn’t in your score. Lenders ask for it separately.',
      ],
    ],
  },
  quiz: {
    slug: 'credit-quiz',
    title: 'Know your score',
    description: 'Three questions on what moves a credit score.',
    picture: 'cardConfirmation',
    action: ACTIONS.alert,
    questions: [
      {
        question: 'What counts most in a credit score?',
        choices: ['Paying on time', 'Your income', 'Your savings'],
        answer: 0,
        why: 'Income and savings aren’t in your credit report at all.',
      },
      {
        question: 'You owe $500 of a $2,000 limit. Your usage?',
        choices: ['4%', '25%', '40%'],
        answer: 1,
        why: '$500 divided by $2,000 is one quarter.',
      },
      {
        question: 'Which leaves a hard inquiry?',
        choices: ['Checking your score', 'Paying off a card', 'Applying for a loan'],
        answer: 2,
        why: 'A hard inquiry records that you asked a lender for credit.',
      },
    ],
  },
};
