/*
 * Supplies the library's texts on debt as one constant: three articles, a slide story and a quiz.
 * There is no logic here, so the `Shelf` type is what checks the shape, while the arithmetic in
 * the texts is checked by nothing and has to be kept right by hand. The pieces share examples: a
 * yearly rate is divided by 12 for a month and by 365 for a day, and 24% turns up as about 2% a
 * month in both an article and the quiz. A changed figure therefore has to be followed through the
 * texts that build on it.
 */
import { ACTIONS, type Shelf } from './pieces.ts';

/**
 * Bodies are template literals, so `$600` is plain text, but a dollar sign before an opening brace
 * would start an interpolation. Their lines begin at the left margin because indentation would
 * become part of the Markdown. The payoff figures assume monthly interest: $3,000 at 2% with $90 a
 * month takes ln(3) / ln(1.02) = 55.5 months, rounded up to 56, and 55.5 × $90 less $3,000 gives
 * the interest of about $1,990. The $344 a month for the transferred balance includes the fee:
 * $5,150 / 15 = $343.33, rounded up so that 15 payments are enough.
 */
export const debt: Shelf = {
  articles: [
    {
      slug: 'avalanche-or-snowball',
      title: 'Which debt should you pay first?',
      description: 'Highest rate or smallest balance: what each order gets you.',
      picture: 'eliminateDebt',
      action: ACTIONS.accounts,
      body: `With several debts, the method is always the same: pay the minimum on all of them, and put every spare dollar toward one. The only question is which one.

Suppose you owe:

- **$600** on a store card at 18%
- **$4,000** on a credit card at 24%
- **$7,000** on a car loan at 6%

## Highest rate first

This order is called the *avalanche*. You would start with the credit card, because each $100 left on it costs about $24 a year, against $18 on the store card and $6 on the car. No other order costs less interest.

## Smallest balance first

This is the *snowball*. You would start with the store card, and with $200 extra a month it is gone in about three months. It costs a little more, but you have one bill fewer and proof that the plan works.

## How to choose

When the rates are close, the difference is small and the early win may be worth it. When one rate is far above the rest, start there.

## Roll the payment over

Whichever you pick, keep your total payment the same when a debt is gone. Its minimum joins the extra amount and goes to the next one. That is what makes the last debts fall faster than the first.`,
    },
    {
      slug: 'minimum-payments',
      title: 'What the minimum payment really costs',
      description: 'Why a balance barely moves, and what a fixed payment changes.',
      picture: 'cardAlert',
      action: ACTIONS.budgets,
      body: `Paying the minimum keeps a credit card in good standing. It does very little to pay it off.

## Where the money goes

Take a balance of **$3,000** at 24% a year, which is about 2% a month. One month's interest is **$60**.

Many cards set the minimum at that interest plus 1% of the balance, here **$90**. So two thirds of the payment is interest, and the debt falls by just $30.

Next month the balance is a little lower, and so is the minimum. The payment keeps shrinking along with the debt, which is why it can take well over a decade to reach zero.

## Fix the payment instead

Choose an amount and keep paying it as the balance falls. With no new purchases on the same $3,000:

- **$90** a month takes 56 months and costs about $1,990 in interest.
- **$150** a month takes 26 months and costs about $870.
- **$300** a month takes 12 months and costs about $380.

Even the first line is only today's minimum, held steady.

## Check your own figures

Your statement shows how long your balance would take with minimum payments, and usually the payment that would clear it in three years. While you carry a balance, new purchases tend to collect interest at once, so it helps to put them elsewhere.`,
    },
    {
      slug: 'consolidation',
      title: 'When combining debts helps',
      description: 'Compare the total cost, not the monthly payment.',
      picture: 'refi',
      action: ACTIONS.recurring,
      body: `Consolidating means taking one new loan to pay off several old ones. It moves debt. Whether it also saves money depends on three things.

## The rate

The new rate has to be lower than what you pay now. Compare annual percentage rates, since a loan's APR includes its up-front fee.

## The term

A longer loan has a smaller payment and a larger total. Borrow **$10,000** at 12%:

- Over three years you pay about **$332** a month and **$1,960** in interest.
- Over five years you pay about **$222** a month and **$3,350** in interest.

The second looks cheaper every month and costs nearly $1,400 more.

## The fee

Moving $5,000 to a card with a 3% transfer fee costs **$150** on the first day. If its introductory rate of 0% lasts 15 months, you need about **$344** a month to finish before the regular rate begins.

## The risk that isn't in the contract

After consolidating, your old cards are empty and still open. If the spending that filled them goes on, you end up with the new loan and new balances.

Take extra care before securing card debt with your home or car. The rate is lower because you can lose them.`,
    },
  ],
  story: {
    slug: 'how-card-interest-works',
    title: 'How card interest works',
    description: 'From a yearly rate to the charge on your statement.',
    picture: 'cardAction',
    action: ACTIONS.accounts,
    slides: [
      [
        'cardAction',
        '## APR is a yearly rate\n\nMost cards charge it by the day. At **21.9%**, that is 0.06% a day.',
      ],
      [
        'spendReport',
        '## It follows your balance\n\nOwing **$2,000** costs $1.20 a day, about **$36** in a 30-day month.',
      ],
      [
        'cardConfirmation',
        '## Paying in full stops it\n\nPay the whole statement balance by its due date, and purchases usually cost no interest.',
      ],
      [
        'cardAlert',
        '## Cash is different\n\nA cash advance usually has a fee, a higher rate and interest from the first day.',
      ],
    ],
  },
  quiz: {
    slug: 'debt-quiz',
    title: 'Paying down debt',
    description: 'Three questions on what borrowing costs.',
    picture: 'paymentFlexibility',
    action: ACTIONS.budgets,
    questions: [
      {
        question: 'Which debt first, to pay the least interest?',
        choices: ['The smallest', 'The oldest', 'The highest rate'],
        answer: 2,
        why: 'Each dollar saves the most where the rate is highest.',
      },
      {
        question: 'A month’s interest on $1,000 at 24% APR?',
        choices: ['About $2', 'About $20', 'About $240'],
        answer: 1,
        why: '24% a year is about 2% a month.',
      },
      {
        question: 'Same rate, longer loan. The total cost…',
        choices: ['Goes up', 'Goes down', 'Stays the same'],
        answer: 0,
        why: 'The payment is smaller, but you owe the money for longer.',
      },
    ],
  },
};
