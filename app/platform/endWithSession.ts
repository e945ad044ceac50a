import { untilSessionEnds } from '~/utilities/session/untilSessionEnds';

type Method = (...args: never[]) => unknown;

/** The same kit, whose late answers reach nobody once the user who was asked has signed out. */
export const endWithSession = <Kit extends { [Name in keyof Kit]: Method }>(kit: Kit): Kit =>
  Object.fromEntries(
    Object.entries<Method>(kit).map(([name, run]) => [
      name,
      (...args: never[]) => {
        const answer = run(...args);
        return answer instanceof Promise ? untilSessionEnds(answer) : answer;
      },
    ]),
  ) as Kit;
