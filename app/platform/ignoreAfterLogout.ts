import { untilSessionEnds } from '~/utilities/session/untilSessionEnds';

type Method = (...args: never[]) => unknown;

/**
 * Wraps an SDK whose late results must not reach the next user. After a logout, its promises never
 * resolve or reject.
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
