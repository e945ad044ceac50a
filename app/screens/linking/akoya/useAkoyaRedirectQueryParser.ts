import { boolean, enum as oneOf, object, optional, string } from 'zod/mini';
import type { AkoyaRedirectResult } from './AkoyaLink';

const SUCCESS = object({ isFLA: boolean(), institutionName: string() });
const FAILURE = object({
  code: oneOf(['internal', 'link_failure', 'verification', 'user_error']),
  message: optional(string()),
});

const BOOLEANS: Record<string, boolean> = { true: true, false: false };

function parse(linkResult: 'success' | 'failure', url: URL): AkoyaRedirectResult {
  const query = Object.fromEntries(
    [...url.searchParams].map(([key, value]) => [key, BOOLEANS[value] ?? value]),
  );
  if (linkResult === 'success') {
    const { success, data } = SUCCESS.safeParse(query);
    return success ? { type: 'success', ...data } : { type: 'failure', code: 'decoder' };
  }
  const { success, data } = FAILURE.safeParse(query);
  return success ? { type: 'failure', ...data } : { type: 'failure', code: 'decoder' };
}

/**
 * Returns a function that parses the URL with which a bank's website returns to the app. The URL
 * contains the linked bank's name or an error code.
 */
export const useAkoyaRedirectQueryParser = () => parse;
