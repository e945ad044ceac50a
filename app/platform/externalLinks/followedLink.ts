import { md5 } from 'js-md5';
import { Linking } from 'react-native';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { logger } from '~/utilities/logger/logger';

const KEY = 'followed-link';

/**
 * Remembers the link that last opened the app. Call this before restarting the app's code, so that
 * the code does not follow the same link a second time.
 *
 * Stores only a digest, because a link may sign in anyone who has it.
 */
export async function rememberFollowedLink(): Promise<void> {
  try {
    const url = await Linking.getInitialURL();
    if (url) await keyValueStorage.setItem(KEY, md5(url));
  } catch (error) {
    logger.warn('The last link may be followed again', { error });
  }
}

async function takeFollowed(): Promise<string | null> {
  const followed = await keyValueStorage.getItem(KEY).catch(() => null);
  if (followed !== null) await keyValueStorage.removeItem(KEY).catch(() => undefined);
  return followed;
}

let followed: Promise<string | null> | undefined;

/**
 * Returns whether the app already followed this link before it restarted its own JavaScript code.
 * If the user opens the same link again later, the app must follow it again.
 */
export const wasFollowed = async (url: string): Promise<boolean> =>
  (await (followed ??= takeFollowed())) === md5(url);
