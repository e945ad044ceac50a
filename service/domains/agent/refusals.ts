/**
 * Maps sample phone numbers to the errors that enrolling with them must produce, with one map for
 * each product. The resolvers look up the verified number and return the entry as their response,
 * so the keys need the same `+1…` form as stored numbers. Numbers without an entry can enroll.
 */
interface Refusal {
  result: string;
  message: string;
}

const NO_RCS = {
  result: 'RCSNotSupported',
  message:
    'This number can’t receive RCS messages. Turn on RCS chats in your messages app and try again.',
};

/** Sample phone numbers for which enrolling in the AI Companion fails, with the error of each. */
export const COMPANION_REFUSALS: Record<string, Refusal> = {
  '+12025550101': NO_RCS,
  '+12025550102': {
    result: 'UnsupportedCarrier',
    message: 'Your mobile carrier doesn’t support the AI Companion yet.',
  },
  '+12025550103': {
    result: 'UnableToSendMessage',
    message: 'We couldn’t deliver a text to this number.',
  },
  '+12025550104': { result: 'NotEligible', message: 'The beta isn’t open to your account yet.' },
  '+12025550105': {
    result: 'MobilePhoneNumberTaken',
    message: 'This number is already in the beta with another account.',
  },
};

/**
 * The same number can fail differently here: the one ending in 0102 has an unsupported carrier for
 * the companion, but has opted out of texts for the agent.
 */
export const AGENT_REFUSALS: Record<string, Refusal> = {
  '+12025550101': NO_RCS,
  '+12025550102': {
    result: 'UnsubscribedRecipient',
    message: 'This number has opted out of our texts.',
  },
  '+12025550103': { result: 'UnknownError', message: 'We couldn’t deliver a text to this number.' },
  '+12025550104': {
    result: 'ProductNotActivated',
    message: 'The AI agent isn’t open to your account yet.',
  },
};
