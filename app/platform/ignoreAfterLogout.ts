import { untilSessionEnds } from '~/utilities/session/untilSessionEnds';

type Method = (...args: never[]) => unknown;

/**
 * Wraps the methods of an SDK so that their promises never settle once the user has logged out.
 * Otherwise, a late result could reach the next user.
 */
export const ignoreAfterLogout = <Kit extends { [Name in keyof Kit]: Method }>(kit: Kit): Kit =>
  Object.fromEntries(
    Object.entries<Method>(kit).map(([name, run]) => [
      name,
      (...args: never[]) => {
        const answer = run(...args);
        return answer instanceof Promise ? untilSessionEnds(answer) : answer;
      },
    ]),
  ) as Kit;
