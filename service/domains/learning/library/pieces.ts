/** Available pictures by name, with their descriptions for screen readers. */
export const PICTURES = {
  budgeting: 'A pie chart and a coin',
  savePiggyBank: 'A piggy bank',
  futurePlan: 'A plan for the months ahead',
  recurring: 'A calendar with a repeating charge',
  payday: 'A banknote and a clock',
  spendReport: 'A spending report',
  manageSubscriptions: 'A list of subscriptions',
  eliminateDebt: 'A bill in a shredder',
  cardAlert: 'A credit card with a warning',
  cardAction: 'A credit card',
  paymentFlexibility: 'A payment being arranged',
  refi: 'A loan being replaced',
  creditScore: 'A credit score gauge',
  scoreIncrease: 'A rising credit score',
  report: 'A report',
  cardConfirmation: 'A credit card with a check mark',
  netWorth: 'A growing net worth',
  retirement: 'A beach umbrella in the sun',
  distribute: 'A folder of holdings',
  research: 'A closer look at the figures',
  celebrate: 'A celebration',
  innovation: 'An idea',
  companion: 'A text message',
};

/**
 * Follows the keys of `PICTURES`, so a new picture needs only an entry there, and removing or
 * renaming one makes each piece that still uses it fail to compile.
 */
export type Picture = keyof typeof PICTURES;

export interface Action {
  label: string;
  /** Path of the screen that the action opens in the app, such as `/link/budgets`. */
  path: string;
}

/**
 * Holds what the four kinds of content have in common. It is not exported, so other modules meet
 * these fields only through the types that extend it.
 */
interface Piece {
  slug: string;
  title: string;
  description: string;
  picture: Picture;
  action: Action;
}

export interface Article extends Piece {
  /**
   * Markdown without links, code or sixth-level headings, because the app does not display them.
   */
  body: string;
}

export interface Story extends Piece {
  /**
   * Each slide is a pair whose order counts: the picture first, then the Markdown shown with it.
   * The names inside the tuple are only labels for the reader.
   */
  slides: [picture: Picture, markdown: string][];
}

export interface Quiz extends Piece {
  /**
   * `answer` is the zero-based position of the right choice, so 2 means the third. It is a plain
   * number, and the compiler accepts one beyond the end of `choices`.
   */
  questions: { question: string; choices: string[]; answer: number; why: string }[];
}

export interface Video extends Piece {
  /**
   * Length of the finished video, written by hand, so it has to be updated when a change to the
   * scenes alters the length.
   */
  seconds: number;
  scenes: { picture: Picture; headline: string; speech: string }[];
}

/**
 * One topic of the library. It may have any number of articles, but the story and the quiz are
 * single and required. Videos are kept apart from shelves.
 */
export interface Shelf {
  articles: Article[];
  story: Story;
  quiz: Quiz;
}

/**
 * `satisfies` checks each entry against `Action` but keeps the exact keys, so a misspelled
 * `ACTIONS` name is a compile error. With a `Record<string, Action>` annotation, it would pass as
 * a valid key.
 */
export const ACTIONS = {
  budgets: { label: 'Go to Budgets', path: '/link/budgets' },
  spending: { label: 'See your spending', path: '/dashboard/spending' },
  recurring: { label: 'See your recurring payments', path: '/dashboard/recurring' },
  goals: { label: 'Set up financial goals', path: '/link/new-financial-goal' },
  accounts: { label: 'See your linked accounts', path: '/settings/accounts' },
  alert: { label: 'Set a balance alert', path: '/link/createbalancealert' },
} satisfies Record<string, Action>;
