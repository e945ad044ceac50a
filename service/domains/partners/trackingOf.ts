const NAMES = {
  utm_source: 'Source',
  utm_medium: 'Medium',
  utm_campaign: 'Campaign',
  utm_term: 'Term',
  utm_content: 'Content',
  affiliate: 'Affiliate',
  qls: 'Tracking code',
};

/** Rows that show what a partner was told about where the user came from. */
export const trackingOf = (query: URLSearchParams) =>
  Object.entries(NAMES).flatMap(([key, text]) => {
    const detail = query.get(key);
    return detail ? { text, detail } : [];
  });
