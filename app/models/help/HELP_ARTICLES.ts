/**
 * Groups help article ids by topic, merges the groups into one lookup, and derives from it the
 * type of a valid id and the analytics event for each id. The groups stay separate because each
 * has its own event name. An article added to a group gets its type and event without further
 * edits, but a new group must be both spread into `HELP_ARTICLES` and passed to `tracking`.
 */
const NET_WORTH = {
  FAQ_HowIsMyNetWorthCalculated: '1013',
  FAQ_WhatIsIncludedInMyAssets: '1027',
  FAQ_WhatIsIncludedInMyDebt: '1026',
  FAQ_WhyDoesMyGraphHaveAGrayLineOnIt: '1014',
  FAQ_WhatIfImMissingAnAccountInTheGrowTab: '1015',
  FAQ_HowDoIUpdateTheBalanceOfAnAssetOrLoan: '1016',
  FAQ_NetValueEquity: '1028',
} as const;

const TAXES = { FAQ_TaxDeductible: '1012' } as const;

/**
 * Two names lead to article `1023`. They become a single entry in the event table, with the same
 * event.
 */
const CREDIT = {
  AccountAge: '1007',
  AccountMix: '1008',
  CardUsage: '1006',
  Dispute: '1004',
  DerogatoryMarks: '1010',
  HardInquiries: '1009',
  PaymentHistory: '1005',
  FAQ_WhatIsACreditScore: '1001',
  FAQ_FICO_WhatIsACreditScore: '1023',
  FAQ_WhyIsMyScoreDifferent: '1003',
  FAQ_FICO_WhyIsMyScoreDifferent: '1022',
  FAQ_ScoreFactors: '1002',
  FAQ_FICO_ScoreFactors: '1024',
  FAQ_ScoreRefresh: '1025',
  VantageScore: '1011',
  FICO: '1023',
} as const;

/**
 * `createArticleLink` appends an id unchanged to the address, so the part after `#` selects a
 * section of the page.
 */
const BUDGETS = {
  FAQ_HowIsMyBudgetPlanCalculated: 'faqs-budgets-in-velmor-money#budget-plan',
  FAQ_WhatIsIncludedInMySpendingBudget: 'faqs-budgets-in-velmor-money#spending-budget',
  FAQ_HowDoCategoryBudgetsWork: 'faqs-budgets-in-velmor-money#category-budgets',
  FAQ_HowIsProjectedSavingsCalculated: 'faqs-budgets-in-velmor-money',
} as const;

const WIDGETS = { VelmorMoneyWidgets: 'velmor-money-widgets' } as const;

const CARD_IMPORT = { AppleCardPlaidMigration: '1029' } as const;

/** The articles that the app can open, with their ids in the help center. */
export const HELP_ARTICLES = {
  ...NET_WORTH,
  ...TAXES,
  ...CREDIT,
  ...BUDGETS,
  ...WIDGETS,
  ...CARD_IMPORT,
};

/**
 * A union of the literal ids. It depends on `as const` in each group; without that it would widen
 * to `string` and accept any text.
 */
export type HelpArticleId = (typeof HELP_ARTICLES)[keyof typeof HELP_ARTICLES];

/**
 * Turns a group around, so that `TAXES` becomes `{ '1012': { eventName } }`. `Object.fromEntries`
 * forgets which keys it was given, and the cast restores them.
 */
const tracking = <Id extends string>(articles: Record<string, Id>, eventName: string) =>
  Object.fromEntries(Object.values(articles).map((id) => [id, { eventName }])) as Record<
    Id,
    { eventName: string }
  >;

export const HELP_ARTICLES_EVENTING: Record<HelpArticleId, { eventName: string }> = {
  ...tracking(NET_WORTH, 'Dizo User Viewed Dizo Help Article'),
  ...tracking(TAXES, 'Dizo User Viewed Tax Deductible Help Article'),
  ...tracking(CREDIT, 'Credit Scores User Viewed Credit Help Article'),
  ...tracking(BUDGETS, 'Budget Screen User Viewed Budget Screen Help Article'),
  ...tracking(WIDGETS, 'Widget Screen User Viewed Widget Screen Learn More Article'),
  ...tracking(CARD_IMPORT, 'Apple User Viewed Apple Help Article'),
};
