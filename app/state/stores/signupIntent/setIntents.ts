import { SIGNUP_INTENTS, useSignupIntentStore, type SignupIntent } from './useSignupIntentStore';

const isSignupIntent = (value: string): value is SignupIntent =>
  SIGNUP_INTENTS.some((intent) => intent === value);

/** Takes any words, since links bring them too; what is no intent is left out. */
export function setIntents(
  next: readonly string[] | ((current: readonly SignupIntent[]) => readonly string[]),
): void {
  useSignupIntentStore.setState(({ intents }) => ({
    intents: (typeof next === 'function' ? next(intents) : next).filter(isSignupIntent),
  }));
}
