import { createContext } from 'react';

export interface BringOwnAccountParams {
  entryPoint: string;
  isExtendedOnboarding: boolean;
  skipFirstScreen?: boolean;
  /** The user leaves without a goal. */
  onExitFlow?: () => void;
  /** Takes the place of the usual set-up. */
  onFinancialGoalCreate?: () => void;
}

export const BringOwnAccountContext = createContext<BringOwnAccountParams | null>(null);
