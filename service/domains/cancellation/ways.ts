import { lookUp } from '../../support/lookUp.ts';
import type { ServiceRow } from '../services/rows.ts';

/** The way to cancel a subscription at a certain company. */
export interface Way {
  method: 'concierge' | 'bot' | 'letter' | 'online' | 'not_supported';
  /** Whether the bot can distinguish a wrong password from a failure of its own. */
  isReliable?: boolean;
  /** Whether the user always gets further questions after requesting the cancellation. */
  asksForMore?: boolean;
  steps?: string[];
}

const WAYS: Record<string, Way> = {
  netflix: {
    method: 'bot',
    isReliable: true,
    steps: [
      'Sign in and open <b>Account</b>.',
      'Under <b>Membership</b>, choose <b>Cancel Membership</b>.',
      'Choose <b>Finish Cancellation</b>.',
    ],
  },
  spotify: { method: 'bot' },
  adobe: { method: 'concierge', asksForMore: true },
  'planet-fitness': {
    method: 'letter',
    steps: [
      'Visit the front desk of your home club with a photo ID.',
      'Ask for a cancellation form and sign it there.',
      'Keep your copy until the charges have stopped.',
    ],
  },
  'amazon-prime': {
    method: 'not_supported',
    steps: [
      'Sign in and open <b>Your Account</b>.',
      'Choose <b>Prime</b>, then <b>Manage membership</b>.',
      'Choose <b>End membership</b> and confirm on each page that follows.',
    ],
  },
  icloud: {
    method: 'online',
    steps: [
      'Download anything that won’t fit in the free storage.',
      'Sign in and open <b>Manage Plan</b>.',
      'Choose <b>Downgrade Options</b>, then the free plan.',
    ],
  },
};

export const wayOf = (service: ServiceRow | undefined): Way =>
  lookUp(WAYS, service?.slug ?? '') ?? {
    method: !service || service.is_cancellable ? 'concierge' : 'not_supported',
  };
