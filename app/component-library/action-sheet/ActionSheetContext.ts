import { createContext } from 'react';
import type { ActionSheetCallback, ActionSheetOptions } from './ActionSheetOptions';

export interface ActionSheet {
  /** Opens the sheet; the callback gets the index of the option that was pressed. */
  showActionSheetWithOptions: (options: ActionSheetOptions, callback: ActionSheetCallback) => void;
}

export const ActionSheetContext = createContext<ActionSheet | null>(null);
