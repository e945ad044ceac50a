/*
 * Bundles the handlers for renaming, notes, ignoring and tags for one transaction, so that a
 * swiped row uses the same edit hooks as other callers can. The tag hook is also told that it was
 * opened from a swipe.
 */
import { useMemo } from 'react';
import type { FragmentType } from '~/graphql/getFragment';
import type { TransactionQuickEdits_TransactionFragmentDoc } from '../edits/TransactionQuickEdits.generated';
import { useHandleIgnore } from '../edits/useHandleIgnore';
import { useHandleRename } from '../edits/useHandleRename';
import { useOnPressNoteRow } from '../edits/useOnPressNoteRow';
import { useTransactionTagApply } from '../edits/useTransactionTagApply';

export function useSwipeEditActions(
  transaction: FragmentType<typeof TransactionQuickEdits_TransactionFragmentDoc>,
) {
  const handleRename = useHandleRename({ transaction });
  const handleNote = useOnPressNoteRow({ transaction });
  const { handleIgnore } = useHandleIgnore({ transaction, shortDescription: true });
  const handleApplyTagPress = useTransactionTagApply({
    transaction,
    openedFrom: 'Transaction Swipe Row',
    transactionTagApplicationSource: 'TransactionSwipeQuickEdit',
  });
  // The object stays the same until one of the handlers changes, so it can serve as a dependency
  // or a prop.
  return useMemo(
    () => ({ handleRename, handleNote, handleIgnore, handleApplyTagPress }),
    [handleRename, handleNote, handleIgnore, handleApplyTagPress],
  );
}
