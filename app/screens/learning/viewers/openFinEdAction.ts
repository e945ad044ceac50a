import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { openLink } from '~/navigation/helpers/openLink';
import { sleep } from '~/utilities/timing/sleep';

function withNonce(target: string): string {
  const [address = '', ...anchor] = target.split('#');
  return [`${address}${address.includes('?') ? '&' : '?'}nonce=${Math.random()}`, ...anchor].join(
    '#',
  );
}

async function isOwnLink(url: string): Promise<boolean> {
  const [{ getLinkType, LinkType }, { parseLink }] = await Promise.all([
    import('~/navigation/links/getLinkType'),
    import('~/navigation/links/parseLink'),
  ]);
  return getLinkType(url, parseLink(url)) === LinkType.DEEPLINK;
}

/**
 * A screen of the app would open under the viewer, so that is closed first. Answers true when a page
 * outside was opened and the viewer still stands; a failure is told to the user.
 */
export async function openFinEdAction(
  { target }: { target: string },
  closeViewer: () => void,
): Promise<boolean> {
  const url = withNonce(target);
  if (await isOwnLink(url).catch(() => false)) {
    closeViewer();
    await sleep(0);
    openLink(url);
    return false;
  }
  let wasOpened = false;
  await openExternalLink(url, () => (wasOpened = true));
  return wasOpened;
}
