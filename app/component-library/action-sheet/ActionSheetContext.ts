import { createContext } from 'react';
import type { ActionSheetCallback, ActionSheetOptions } from './ActionSheetOptions';

export interface ActionSheet {
  /** Opens the sheet. `callback` receives the index of the pressed option. */
  showActionSheetWithOptions: (options: ActionSheetOptions, callback: ActionSheetCallback) => void;
}

export const ActionSheetContext = createContext<ActionSheet | null>(null);
