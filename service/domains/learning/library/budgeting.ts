/*
 * Holds the texts about budgeting as plain data: three articles, a story of five slides and a quiz
 * of three questions. `items.ts` turns each piece into an item and puts this shelf first, so the
 * first article here also opens the whole list. The heading with an article's title is added
 * there, which is why the bodies begin with a paragraph and use headings of level two. The title
 * slide, the closing slide and the slides with answers are added there too, so none of them
 * appears here.
 */
import { ACTIONS, type Shelf } from './pieces.ts';

/**
 * Each body needs 200 to 400 words and only simple Markdown, which a test checks. The examples are
 * worked out by hand, so changing one amount means changing those that follow: $4,000 − $2,200 −
 * $400 leaves $1,400, and the yearly bills of $1,200, $600, $420 and $180 make $2,400, or $200 a
 * month. `answer` counts from 0, so 2 means `$180`, which is 12 × $15; reordering the choices
 * means changing it. The slugs `first-budget`, `emergency-fund` and `fifty-thirty-twenty` are
 * repeated in the lists of highlighted items and must match them.
 */
export const budgeting: Shelf = {
  articles: [
    {
      slug: 'first-budget',
      title: 'Your first budget in three numbers',
      description: 'Income, bills and savings tell you what is left to spend.',
      picture: 'budgeting',
      action: ACTIONS.budgets,
      body: `A budget answers one question: how much can I spend this month without falling behind? You need only three numbers to answer it.

## 1. What comes in

Use your take-home pay, the amount that reaches your account after taxes. If it varies, take one of your leaner recent months. A plan that works in a slow month works in a good one too.

## 2. What is already promised

Add up rent, utilities, insurance, loan payments and subscriptions. Look through two or three months of statements, because small charges are the easiest to forget.

## 3. What you want to keep

Decide on savings before you decide on spending. Money that is meant to be saved "if any is left" rarely is.

## What remains is yours

Say you take home **$4,000**. Bills come to **$2,200** and you save **$400**. That leaves **$1,400** for groceries, gas and everything else, or about $46 a day in a 30-day month.

Check that figure against what you really spent last month. If you spent $1,700, don't expect to find $300 at once. Pick one or two categories where a change would hurt least, and give only those a limit.

> A first budget is a guess. Correct it after a month, and the second will be much closer.`,
    },
    {
      slug: 'emergency-fund',
      title: 'How big should an emergency fund be?',
      description: 'Size it by your essential costs, and build it in stages.',
      picture: 'savePiggyBank',
      action: ACTIONS.goals,
      body: `An emergency fund turns a broken transmission or a lost job from a debt into an inconvenience. A common guide is three to six months of costs, but which costs?

## Count only the essentials

Add up what you would still have to pay with no income: housing, utilities, groceries, insurance, transportation and minimum debt payments. Leave out what you would stop.

If that comes to **$2,500** a month, three months are **$7,500** and six are **$15,000**. Lean toward the larger figure if your income is irregular, if others depend on it, or if jobs in your field take long to find.

## Build it in stages

The full amount can look out of reach, so set nearer marks:

1. **$500**, enough for many small repairs.
2. **One month** of essentials.
3. **Three months**, then more if you need it.

At $50 a week you pass the first mark in ten weeks, and reach $2,500 in fifty.

## Keep it close, but not too close

The money has to be there on the day you need it, so it shouldn't rise and fall with the market. Holding it apart from your checking account keeps it from being spent by accident.

When you do use it, that is the fund working. Start the transfers again and fill it back up.`,
    },
    {
      slug: 'irregular-bills',
      title: 'Plan for the bills that aren’t monthly',
      description: 'Turn yearly costs into a steady monthly amount.',
      picture: 'futurePlan',
      action: ACTIONS.recurring,
      body: `Many budgets fail in the month when the car insurance is due. That bill was no surprise. It just didn't fit into a plan that only looks thirty days ahead.

## List the year

Go through twelve months of statements and write down every cost that comes less often than monthly. A typical list:

- Car insurance, $600 twice a year: **$1,200**
- Holiday gifts: **$600**
- Car maintenance: **$420**
- Yearly memberships: **$180**

That is **$2,400** a year, none of which appears in an ordinary month.

## Divide by twelve

Setting aside **$200** a month covers it all. Treat that transfer like any other bill, and keep the money apart from your emergency fund: these are costs that you know are coming.

## Mind the first year

Dividing by twelve only works once you have a full year's head start. If a $600 premium is due in four months and nothing is saved yet, you need **$150** a month for that bill alone. After it is paid, $100 a month is enough for the next one.

## Look again once a year

Premiums rise and memberships renew by themselves. A few weeks before each renewal is the best time to ask whether you still want it, while you can still say no.`,
    },
  ],
  story: {
    slug: 'fifty-thirty-twenty',
    title: 'The 50/30/20 split',
    description: 'A quick way to check where your pay goes.',
    picture: 'spendReport',
    action: ACTIONS.spending,
    slides: [
      [
        'payday',
        '## Start with take-home pay\n\nThe split divides what reaches your account. Say that is **$4,000** a month.',
      ],
      [
        'recurring',
        '## 50% for needs\n\n**$2,000** for housing, groceries, utilities and minimum debt payments.',
      ],
      [
        'manageSubscriptions',
        '## 30% for wants\n\n**$1,200** for what you could pause: dining out, streaming, trips.',
      ],
      [
        'savePiggyBank',
        '## 20% for the future\n\n**$800** for savings and for paying debt down faster.',
      ],
      [
        'budgeting',
        '## A guide, not a grade\n\nWhere rent is high, 60/25/15 may be right. What counts is that the last share isn’t zero.',
      ],
    ],
  },
  quiz: {
    slug: 'budget-basics-quiz',
    title: 'Budget basics',
    description: 'Three questions on planning a month.',
    picture: 'innovation',
    action: ACTIONS.budgets,
    questions: [
      {
        question: 'Which income should a budget start with?',
        choices: ['Salary before tax', 'Take-home pay', 'Your best month'],
        answer: 1,
        why: 'Only what reaches your account can be spent or saved.',
      },
      {
        question: 'What does $15 a month cost in a year?',
        choices: ['$150', '$165', '$180'],
        answer: 2,
        why: 'Twelve payments of $15. Small charges look different by the year.',
      },
      {
        question: 'Which of these should your emergency fund cover?',
        choices: ['A sudden roof leak', 'Holiday gifts', 'A yearly premium'],
        answer: 0,
        why: 'The other two can be seen coming, so they belong in the budget.',
      },
    ],
  },
};
