/*
 * Supplies the library's texts on investing as one constant of static data: three articles, a
 * slide story and a quiz. The examples use yearly compounding, where an amount is multiplied by
 * one plus the rate for each year, and the fee example simply lowers that rate. Dollar results are
 * rounded and the sentences around them compare the rounded values, so changing a rate or a term
 * means working out the comparisons again. The type checks picture names and the presence of
 * fields, but not whether a quiz answer or a sum is right.
 */
import { ACTIONS, type Shelf } from './pieces.ts';

/**
 * $1,000 × 1.06^20 is $3,207 and × 1.06^30 is $5,743, so the last ten years add $2,536 against
 * $2,207 for the first twenty, which is what the first description promises. For fees, $10,000 ×
 * 1.06^30 is about $57,400 and × 1.05^30 about $43,200; the gap of $14,200 is a quarter of the
 * larger sum. In the rebalancing example, stocks grow to $9,000 of $13,000, or 69%. Quiz answers
 * count from zero, so the 2 in the first question selects `$121`, the third choice, and reordering
 * choices means changing the number too.
 */
export const investing: Shelf = {
  articles: [
    {
      slug: 'compounding',
      title: 'How compounding rewards time',
      description: 'Why the last ten years add more than the first twenty.',
      picture: 'netWorth',
      action: ACTIONS.goals,
      body: `Compounding means that what your money earns starts earning too. It is slow at first, which is why it is easy to underrate.

## One deposit, left alone

Suppose **$1,000** grows by 6% a year. The first year adds $60. The second adds $63.60, because the $60 grew as well. Carry on and you have:

- **$1,791** after 10 years
- **$3,207** after 20 years
- **$5,743** after 30 years

The last ten years add $2,536. That is more than the first twenty together, and you did nothing differently.

## A shortcut

Divide 72 by the yearly rate to see about how many years money takes to double. At 6% that is 12 years. At 3% it is 24.

## What the example leaves out

No investment returns the same amount every year, and none of these figures is a promise. Markets have losing years, sometimes several in a row. Taxes and fees take a share, and rising prices mean that a future dollar buys less than one today.

## It works against you too

Debt compounds by the same arithmetic. An unpaid balance at 24% doubles in about three years. Paying off such a debt saves that interest for certain, which no investment can offer.`,
    },
    {
      slug: 'diversification',
      title: 'Why investors spread their money',
      description: 'What diversifying protects you from, and what it doesn’t.',
      picture: 'distribute',
      action: ACTIONS.accounts,
      body: `Any single company can fail, however solid it looks. Diversifying means arranging your money so that no one failure matters much.

## The arithmetic

Put **$10,000** into one company. If its shares halve, you lose **$5,000**.

Spread the same money evenly over 100 companies. If that one halves and the rest hold steady, you lose **$50**. You also give up the chance of a fortune from one lucky pick. That is the trade.

## More isn't always different

Ten companies in one industry tend to fall together. Spreading works when holdings depend on different things:

- different **industries**
- different **countries**
- different **kinds of asset**, such as stocks, bonds and cash

A fund holds many investments at once, but two funds can hold nearly the same ones. Shares in your employer deserve a second look too, since your paycheck already depends on that company.

## What it can't do

When the whole market falls, a well-spread portfolio falls with it. The defense against that is time. Money that you need within a few years may not have long enough to recover.

## Mixes drift

Start with $6,000 in stocks and $4,000 in bonds. If stocks rise by half and bonds stay level, your 60% in stocks has become 69%. Moving it back is called rebalancing.`,
    },
    {
      slug: 'investment-fees',
      title: 'Small fees, large differences',
      description: 'What one percent a year adds up to.',
      picture: 'retirement',
      action: ACTIONS.accounts,
      body: `You can't know what an investment will return. You can know what it costs, and that cost comes out in good years and bad.

## Why one percent isn't small

A fund's yearly fee is called its *expense ratio*. At 1%, you pay $100 a year for each $10,000 invested. No bill arrives, because it is taken from the fund's value.

Suppose $10,000 earns 6% a year before fees, for 30 years:

- With no fee it grows to about **$57,400**.
- With a fee of 1%, leaving 5%, it grows to about **$43,200**.

The difference is **$14,200**, a quarter of the total. Each dollar paid in fees also stops earning for all the years that follow. The returns are only an example, but the effect is the same at any rate.

## Where fees are found

1. **Fund fees**, listed near the front of the prospectus.
2. **Advice fees**, often a percentage charged on top.
3. **Account fees**, such as for running a workplace plan.
4. **Sales charges**, taken when you buy or sell.

## What to ask

Add them up and turn the percentage into dollars a year. Then ask what you get for that amount. A fee can be worth paying, but you should be able to say what it is for.`,
    },
  ],
  story: {
    slug: 'investing-words',
    title: 'Investing in four words',
    description: 'Stock, bond, fund and risk, in plain language.',
    picture: 'research',
    action: ACTIONS.goals,
    slides: [
      [
        'netWorth',
        '## Stock\n\nA small share of a company. Its price moves with what people expect that company to earn.',
      ],
      [
        'payday',
        '## Bond\n\nA loan that you make. A **$1,000** bond at 4% pays **$40** a year until it is repaid.',
      ],
      ['distribute', '## Fund\n\nMany stocks or bonds in one purchase, for a yearly fee.'],
      [
        'cardAlert',
        '## Risk\n\nThe chance of ending up with less. Higher expected returns come with more of it.',
      ],
    ],
  },
  quiz: {
    slug: 'investing-quiz',
    title: 'Growth and risk',
    description: 'Three questions on how investments behave.',
    picture: 'innovation',
    action: ACTIONS.goals,
    questions: [
      {
        question: '$100 grows 10% a year. After two years?',
        choices: ['$110', '$120', '$121'],
        answer: 2,
        why: 'The second year’s 10% is earned on $110, so it adds $11.',
      },
      {
        question: 'After a 50% loss, what gain gets you even?',
        choices: ['50%', '100%', '150%'],
        answer: 1,
        why: '$100 falls to $50, and $50 has to double to be $100 again.',
      },
      {
        question: 'Diversifying protects you from…',
        choices: ['One company failing', 'Every loss', 'Fees'],
        answer: 0,
        why: 'It limits what one holding can cost you. The whole market can still fall.',
      },
    ],
  },
};
