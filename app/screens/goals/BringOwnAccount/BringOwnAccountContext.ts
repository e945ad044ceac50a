import { createContext } from 'react';

export interface BringOwnAccountParams {
  entryPoint: string;
  isExtendedOnboarding: boolean;
  skipFirstScreen?: boolean;
  /** Called when the user leaves without creating a goal. */
  onExitFlow?: () => void;
  /** Called when the user wants to create a goal. By default, the usual goal setup opens. */
  onFinancialGoalCreate?: () => void;
}

export const BringOwnAccountContext = createContext<BringOwnAccountParams | null>(null);
