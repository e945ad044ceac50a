/*
 * Reads the action sheet from the context and throws without a provider, so callers need no null
 * check.
 */
import { useContext } from 'react';
import { type ActionSheet, ActionSheetContext } from './ActionSheetContext';

export function useActionSheet(): ActionSheet {
  const actionSheet = useContext(ActionSheetContext);
  if (!actionSheet) throw new Error('useActionSheet needs an ActionSheetProvider above it');
  return actionSheet;
}
