import { SIGNUP_INTENTS, useSignupIntentStore, type SignupIntent } from './useSignupIntentStore';

const isSignupIntent = (value: string): value is SignupIntent =>
  SIGNUP_INTENTS.some((intent) => intent === value);

/** Stores why the user signs up. Ignores unknown values, because links may contain any text. */
export function setIntents(
  next: readonly string[] | ((current: readonly SignupIntent[]) => readonly string[]),
): void {
  useSignupIntentStore.setState(({ intents }) => ({
    intents: (typeof next === 'function' ? next(intents) : next).filter(isSignupIntent),
  }));
}
