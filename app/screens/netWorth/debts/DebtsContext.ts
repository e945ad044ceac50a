/*
 * Shares a page's debts with its descendants; empty without a provider.
 */
import { createContext } from 'react';
import type { DebtRow_DebtFragment } from './DebtRow.generated';

export const DebtsContext = createContext<readonly DebtRow_DebtFragment[]>([]);
