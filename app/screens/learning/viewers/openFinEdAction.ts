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
 * Opens the target of an item's action. If the target is a screen of the app, the viewer closes
 * first, because the screen would open behind it. Returns true if an external page was opened and
 * the viewer is still open.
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
