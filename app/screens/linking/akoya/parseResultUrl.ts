/*
 * Sorts the text of a link into three cases: not a URL, a result of the linking, or some other
 * URL. A result needs both the return link's prefix and a known fragment.
 */
import { RETURN_TO_APP_DEEPLINK } from './RETURN_TO_APP_DEEPLINK';

export const RESULT_FRAGMENTS = {
  success: '#__app__onSuccess',
  failure: '#__app__onFailure',
} as const;

type Fragment = (typeof RESULT_FRAGMENTS)[keyof typeof RESULT_FRAGMENTS];

export type ParsedResultUrl =
  | { type: 'invalid-url'; url: string; error: Error }
  | { type: 'matched'; fragment: Fragment; url: URL }
  | { type: 'no-match'; fragment: string; url: URL };

/**
 * Narrows the type, so that a matched result can hold only one of the two known fragments.
 */
const isResult = (fragment: string): fragment is Fragment =>
  Object.values<string>(RESULT_FRAGMENTS).includes(fragment);

export function parseResultUrl(text: string): ParsedResultUrl {
  let url: URL;
  try {
    // `new URL` throws on malformed text. The error is returned as a value, so callers need no
    // `try`.
    url = new URL(text);
  } catch (error) {
    const cause = error instanceof Error ? error : new Error('Failed to parse URL');
    return { type: 'invalid-url', url: text, error: cause };
  }
  // `hash` includes the leading `#`, as the constants do.
  const fragment = url.hash;
  return text.startsWith(RETURN_TO_APP_DEEPLINK) && isResult(fragment)
    ? { type: 'matched', fragment, url }
    : { type: 'no-match', fragment, url };
}
