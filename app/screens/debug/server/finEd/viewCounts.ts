/*
 * Converts between the stored viewport views, a list of views per content ID, and the plain counts
 * that the debug screens show and edit. `contentViewsToArray` goes one way, and
 * `contentArrayToViews` merges edited counts back into the stored lists.
 */
import type { ContentViews } from '~/state/slices/finEdContent/finEdContentReducer';

export interface ViewCount {
  contentId: string;
  numViews: number;
}

/**
 * Inclusive: 2 views are still fresh, 3 are stale.
 */
const STALE_FROM = 3;

export const getStaleFill = (numViews: number) =>
  numViews >= STALE_FROM
    ? 'qz-color-fill-semantic-systemWarning'
    : 'qz-color-fill-semantic-systemWarning-subtle';

/**
 * Counts a stored value that is not a list as having no views, instead of failing on it.
 */
const listOf = (views: ContentViews[string] | undefined): ContentViews[string] =>
  Array.isArray(views) ? views : [];

export const contentViewsToArray = (contentViews: ContentViews): ViewCount[] =>
  Object.entries(contentViews).map(([contentId, views]) => ({
    contentId,
    numViews: listOf(views).length,
  }));

/** Returns the stored views, with views added or removed to match the edited counts. */
export function contentArrayToViews(stored: ContentViews, edited: ViewCount[]): ContentViews {
  // One object serves for all views added in a call, so they share the same time.
  const added = { entryPoint: 'DEBUG', ts: new Date().toISOString() };
  return Object.fromEntries(
    contentViewsToArray(stored).flatMap(({ contentId, numViews: old }) => {
      // Uses `??`, not `||`, so that an edited count of 0 is kept. Content without a row keeps its
      // old count.
      const count = edited.find((row) => row.contentId === contentId)?.numViews ?? old;
      // An unchanged entry is passed on as it is, even if it is not a list.
      if (count === old) return [[contentId, stored[contentId]!]];
      const views = listOf(stored[contentId]);
      // Keeps existing views from the front and fills up the rest. Two stored views and a count of
      // 3 give both plus one added view, while a count of 1 keeps only the first.
      const wanted = Array.from({ length: count }, (_, index) => views[index] ?? added);
      // Content left without views loses its key. A count of NaN ends here too, because
      // `Array.from` treats that length as 0.
      return wanted.length > 0 ? [[contentId, wanted]] : [];
    }),
  );
}
