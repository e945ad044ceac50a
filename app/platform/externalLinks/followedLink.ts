import { md5 } from 'js-md5';
import { Linking } from 'react-native';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { logger } from '~/utilities/logger/logger';

const KEY = 'followed-link';

/**
 * Code that starts again finds the activity as it was, with the link that last opened it. To be
 * called before; what is kept is a digest, since a link may sign its holder in.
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

/** Holds for one restart, in which several ask: the same link may be opened again later. */
export const wasFollowed = async (url: string): Promise<boolean> =>
  (await (followed ??= takeFollowed())) === md5(url);
