import { forThisSession } from './forThisSession';

/** Returns a promise that settles like `pending`, but never settles after a logout. */
export const untilSessionEnds = <Answer>(pending: Promise<Answer>): Promise<Answer> =>
  new Promise((resolve, reject) => {
    pending.then(forThisSession(resolve), forThisSession(reject));
  });
