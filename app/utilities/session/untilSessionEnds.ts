import { forThisSession } from './forThisSession';

/** The same answer or failure. One that comes after the end of the session never arrives. */
export const untilSessionEnds = <Answer>(pending: Promise<Answer>): Promise<Answer> =>
  new Promise((resolve, reject) => {
    pending.then(forThisSession(resolve), forThisSession(reject));
  });
