import type { Logger } from '@urql/exchange-graphcache';
import { logger } from '~/utilities/logger/logger';
import { isPossibleTypename } from './isPossibleTypename';

/** The cache misses fields of an interface's other members, which are rightly not there. */
const MEMBER_FIELD = /^Invalid undefined: [^]*Inline Fragment on "(\w+)"\)\nhttps?:\/\/\S+#13$/;

/** Leads the cache's own warnings to the app's log. */
export const getLogger = (): Logger => (severity, message) => {
  if (severity === 'debug') return;
  if (severity !== 'warn') return logger.error(message);
  const typename = MEMBER_FIELD.exec(message)?.[1];
  if (!typename || !isPossibleTypename(typename)) logger.warn(message);
};
