/**
 * Maps a help article's identifier to the event name for viewing it.
 */
export const HELP_ARTICLES = { VelmorMoneyWidgets: 'velmor-money-widgets' } as const;

export const HELP_ARTICLES_EVENTING = {
  [HELP_ARTICLES.VelmorMoneyWidgets]: {
    eventName: 'Widget Screen User Viewed Widget Screen Learn More Article',
  },
};
