import type { IconName } from '~/component-library';

/** The account types, in the order in which the accounts of a bank connection are listed. */
export const ACCOUNT_TYPES: readonly { type: string; icon: IconName }[] = [
  { type: 'checking', icon: 'bankBuilding' },
  { type: 'credit', icon: 'creditCard' },
  { type: 'saving', icon: 'savings' },
  { type: 'debit', icon: 'bankBuilding' },
  { type: 'peerToPeer', icon: 'bankBuilding' },
  { type: 'prepaid', icon: 'bankBuilding' },
  { type: 'investment', icon: 'barChart' },
  { type: 'loan', icon: 'bankBuilding' },
  { type: 'mortgage', icon: 'bankBuilding' },
  { type: 'unknown', icon: 'bankBuilding' },
];
