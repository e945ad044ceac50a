export const FIN_ED_VERTICAL_CARD_WIDTH = 210;
export const FIN_ED_HORIZONTAL_CARD_IMAGE_DIMENSIONS = 124;

export const FIN_ED_CONTENT_TYPES = {
  article: { icon: 'book', durationWord: 'read', displayName: 'Article' },
  video: { icon: 'videoCamera', durationWord: 'video', displayName: 'Video' },
  quiz: { icon: 'pencil', durationWord: 'quiz', displayName: 'Quiz' },
  slideshow: { icon: 'contentCopy', durationWord: 'story', displayName: 'Story' },
} as const;

export type FinEdContentType = keyof typeof FIN_ED_CONTENT_TYPES;

export const FIN_ED_CONTENT_CATEGORY_MAPPING = {
  budgeting: 'Budget & Save',
  investing: 'Investing',
  credit: 'Credit',
  debt: 'Debt',
};

export type FinEdCategory = keyof typeof FIN_ED_CONTENT_CATEGORY_MAPPING;

export const FIN_ED_CATEGORY_COLOR_MAP = {
  budgeting: 'qz-color-category-custom-sealBlue',
  investing: 'qz-color-category-custom-oliveGrove',
  credit: 'qz-color-category-custom-magentaMagic',
  debt: 'qz-color-category-custom-sunnySide',
} as const;

export const FIN_ED_CATEGORY_ICON_MAP = {
  budgeting: 'budget',
  investing: 'investment',
  credit: 'score',
  debt: 'moneyCut',
} as const;

export const CategoryCarouselNameMap = {
  budgeting: 'Budget & Save Breakout',
  investing: 'Investing Breakout',
  credit: 'Credit Breakout',
  debt: 'Debt Breakout',
};

/** Determines a button’s type from its label. The first type with a word from the label applies. */
export const FIN_ED_CTA_TYPE_MAP = {
  budgets: ['budgets'],
  credit: ['credit', 'score'],
  debt_plan: ['debt', 'plan'],
  dashboard: ['dashboard'],
  financial_goals: ['financial', 'goals'],
  VLRloans: ['velmor', 'loans'],
  recurring: ['recurring', 'payments'],
  spending: ['spending'],
};

/**
 * Maps the app’s analytics events about learning content to the service’s event types. Null means
 * that the service does not receive the event.
 */
export const FinEdEventLoggerMap = {
  CONTENT_VIEWED: 'viewed',
  LIKED: 'rated',
  DISLIKED: 'rated',
  CONTENT_COMPLETED: 'completed',
  CONTENT_ABANDONED: 'abandoned',
  VIDEO_STALLED: null,
  VIDEO_TRANSCRIPT_VIEWED: null,
  VIDEO_MUTED: null,
  VIDEO_UNMUTED: null,
};
