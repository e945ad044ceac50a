/*
 * Supplies the help articles about net worth, assets and debt. All bodies consist of plain
 * strings, so the help page shows them as paragraphs without headings or anchors. The numeric keys
 * decide the order on the page: 1026, about debt, comes before 1027, about assets.
 */
import type { Articles } from '../Article.ts';

/**
 * The help test expects a search for “gray graph” to find 1014 alone. Article 1013 contains
 * “grayed”, which matches “gray”, so the word “graph” must not appear there. In the equity
 * example, the home adds $100,000 to assets and nothing to debt when the switch is on, or $300,000
 * to assets and $200,000 to debt when it is off. Both come to $100,000 net.
 */
export const netWorth: Articles = {
  1013: [
    'How is my net worth calculated?',
    'Your net worth is what you own minus what you owe: the total of your assets less the total of your debt.',
    'Linked accounts count with their latest balance. What you added by hand counts with the value you last gave it. Anything you excluded from net worth stays in the list, grayed, and counts for nothing.',
  ],
  1027: [
    'What is included in my assets?',
    'The cash, savings and investments in your linked accounts, the money in your Financial Goals, and whatever you added with “Add Asset”, such as a home, a vehicle or valuables.',
    'A linked account, or an asset you added, can be excluded from your net worth without being removed: open it and edit it.',
  ],
  1026: [
    'What is included in my debt?',
    'The balances of your linked credit cards and loans, and whatever you added with “Add Debt”.',
    'A loan that is only on your credit report counts once you add it from the Debt tab. Loans that we know from your linked accounts aren’t offered there. Bills that are still to come are not debt.',
  ],
  1014: [
    'Why does my graph have a gray line on it?',
    'The gray line stands for days without data: the time before the earliest balance or value that we know of.',
    'It doesn’t mean that your net worth stood still or was zero. As the days pass, the colored line takes its place.',
  ],
  1015: [
    'What if I’m missing an account?',
    'Open “Linked Accounts” in the settings. If the bank is there, see whether the account is hidden or the connection needs fixing. If it isn’t, add it.',
    'What can’t be linked can be entered by hand with “Add Asset” or “Add Debt”.',
    'In this version banks are simulated: any username and password will link one, and no real bank is ever contacted.',
  ],
  1016: [
    'How do I update the balance of an asset or loan?',
    'Linked accounts update by themselves whenever your bank syncs.',
    'For something you added by hand, open it from Net Worth and enter its new value. Earlier values stay in its history, one per day, and the newest one counts.',
    'A home whose value is tracked gets a new estimate every two weeks. In this version estimates are simulated.',
  ],
  1028: [
    'Net value and equity',
    'Equity is the part of a home or vehicle that is yours: its value minus the loans on it. A home worth $300,000 with a mortgage of $200,000 has $100,000 of equity.',
    'With “Use equity values in charts” switched on in the Assets tab, they count with that amount, and all mortgages and auto loans leave the debt total, also those whose home or vehicle you haven’t added. Otherwise the full value stands under assets and the loan under debt.',
  ],
};
