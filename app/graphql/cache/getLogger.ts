import type { Logger } from '@urql/exchange-graphcache';
import { logger } from '~/utilities/logger/logger';
import { isPossibleTypename } from './isPossibleTypename';

/**
 * Matches the cache's warning that a field of an inline fragment is missing. The warning is
 * harmless if the object is of another type than the fragment.
 */
const MEMBER_FIELD = /^Invalid undefined: [^]*Inline Fragment on "(\w+)"\)\nhttps?:\/\/\S+#13$/;

/** Writes the cache's messages to the app's log, except debug messages and harmless warnings. */
export const getLogger = (): Logger => (severity, message) => {
  if (severity === 'debug') return;
  if (severity !== 'warn') return logger.error(message);
  const typename = MEMBER_FIELD.exec(message)?.[1];
  if (!typename || !isPossibleTypename(typename)) logger.warn(message);
};
