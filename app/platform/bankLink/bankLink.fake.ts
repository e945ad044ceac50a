import { createFake } from '../testing/createFake';
import type { BankLink, BankLinkEvent, BankLinkExit, BankLinkSuccess } from './types';

const listeners = new Set<(event: BankLinkEvent) => void>();

/** Simulates a step in the bank window by reporting its event. */
export const emitBankLinkEvent = (event: BankLinkEvent): void =>
  listeners.forEach((listener) => listener(event));

/** The callbacks of the open session. A test calls one of them to end the session. */
export const openBankLink: {
  onSuccess: ((success: BankLinkSuccess) => void) | null;
  onExit: ((exit: BankLinkExit) => void) | null;
} = { onSuccess: null, onExit: null };

export const bankLink = createFake<BankLink>(() => {
  listeners.clear();
  Object.assign(openBankLink, { onSuccess: null, onExit: null });
  return {
    create: () => ({ open: (callbacks) => void Object.assign(openBankLink, callbacks) }),
    getLaunchSuccess: async () => null,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
});
