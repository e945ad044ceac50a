import { forThisSession } from './forThisSession';

/** Returns a promise with the same result or error. It never settles if the session ends first. */
export const untilSessionEnds = <Answer>(pending: Promise<Answer>): Promise<Answer> =>
  new Promise((resolve, reject) => {
    pending.then(forThisSession(resolve), forThisSession(reject));
  });
