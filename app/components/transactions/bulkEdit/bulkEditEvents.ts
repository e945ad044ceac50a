/*
 * Sends the analytics events of bulk edits. Two factories, one for successes and one for failures,
 * take an event name and return a tracking function, which is then called with the properties of
 * one edit. A success sends two events, its own and a shared one that carries the kind of edit,
 * while a failure sends one event marked as an error. Entering the mode and a successful undo go
 * to `trackEvent` directly, without the shared event.
 */
import { trackEvent } from '~/analytics/trackEvent';
import type { AnalyticsProperties } from '~/analytics/AnalyticsProperties';

interface Count extends AnalyticsProperties {
  transactionCount: number;
}
interface Rename extends Count {
  newName: string;
}
interface DateChange extends Count {
  newDate: string;
}
interface CategoryChange extends Count {
  newCategoryId: string;
}
interface Tags extends Count {
  tagCount: number;
}
interface Undo extends Count {
  editType: string;
}
/**
 * Adds the reason to the properties of the edit, so a failure event still carries what the user
 * tried, such as `newName`.
 */
type Failed<Properties> = Properties & { errorReason: string };

const success =
  <Properties extends Count>(event: string, edit: AnalyticsProperties) =>
  (properties: Properties): void => {
    trackEvent(event, properties);
    // `properties` is spread last, so it would win over `edit` on an equal key. A rename of 3
    // transactions to "Rent" sends `{ editType: 'rename', transactionCount: 3, newName: 'Rent' }`
    // here.
    trackEvent('Bulk Edit Action Success', { ...edit, ...properties });
  };

/**
 * `is_error` comes after the spread, so a property of the same name cannot replace it.
 */
const failure =
  <Properties extends Count>(event: string) =>
  (properties: Failed<Properties>): void =>
    trackEvent(event, { ...properties, is_error: true });

export const trackBulkEditEntered = (properties: { entryPoint: string }): void =>
  trackEvent('Bulk Edit Mode Entered', properties);

export const trackBulkEditRenamed = success<Rename>('Bulk Edit Transactions renamed', {
  editType: 'rename',
});
export const trackBulkEditRenameError = failure<Rename>('Bulk Edit Transactions Error renaming');

export const trackBulkEditDateChanged = success<DateChange>('Bulk Edit Transactions date changed', {
  editType: 'date',
});
export const trackBulkEditDateChangeError = failure<DateChange>(
  'Bulk Edit Transactions Error changing date',
);

export const trackBulkEditCategoryChanged = success<CategoryChange>(
  'Bulk Edit Transactions category changed',
  { editType: 'category' },
);
export const trackBulkEditCategoryChangeError = failure<CategoryChange>(
  'Bulk Edit Transactions Error changing category',
);

export const trackBulkEditIgnoredFromBudget = success<Count>(
  'Bulk Edit Transactions ignored from budget',
  { editType: 'ignore', newIgnoreValue: 'budget' },
);
export const trackBulkEditIgnoredFromEverything = success<Count>(
  'Bulk Edit Transactions ignored from everything',
  { editType: 'ignore', newIgnoreValue: 'everything' },
);
/**
 * The null in `newIgnoreValue` tells a removal from the two edits above, which have the same
 * `editType`.
 */
export const trackBulkEditIgnoredRemoved = success<Count>(
  'Bulk Edit Transactions ignored removed',
  { editType: 'ignore', newIgnoreValue: null },
);
export const trackBulkEditIgnoreFromBudgetError = failure<Count>(
  'Bulk Edit Transactions Error ignoring from budget',
);
export const trackBulkEditIgnoreFromEverythingError = failure<Count>(
  'Bulk Edit Transactions Error ignoring from everything',
);
export const trackBulkEditRemoveIgnoredError = failure<Count>(
  'Bulk Edit Transactions Error removing ignored',
);

/**
 * Applying and removing tags share one `editType`, so the shared event needs `tagsAction` to tell
 * them apart.
 */
export const trackBulkEditTagsApplied = success<Tags>('Bulk Edit Transactions tags applied', {
  editType: 'tags',
  tagsAction: 'applied',
});
export const trackBulkEditTagsApplyError = failure<Tags>(
  'Bulk Edit Transactions Error applying tags',
);
export const trackBulkEditTagsRemoved = success<Tags>('Bulk Edit Transactions tags removed', {
  editType: 'tags',
  tagsAction: 'removed',
});
export const trackBulkEditTagsRemoveError = failure<Tags>(
  'Bulk Edit Transactions Error removing tags',
);

/**
 * `handleUndo` calls this after the request has succeeded, so a failed undo sends only the error
 * event below.
 */
export const trackBulkEditUndoingChanges = (properties: Undo): void =>
  trackEvent('Bulk Edit Transactions undoing changes', properties);
export const trackBulkEditUndoError = failure<Undo>('Bulk Edit Transactions Error undo');
