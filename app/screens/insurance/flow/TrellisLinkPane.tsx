/*
 * Shows the partner's page for linking a car insurance policy and turns its text messages into
 * actions. A message that a policy was linked starts a mutation with the reference it carries.
 * Afterwards, a forced pane opens the loading screen itself, while an unforced one relies on its
 * parent to replace it. A loader covers the page until it has loaded and again while the mutation
 * runs.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Box, ScreenLoader } from '~/component-library';
import { WebView } from '~/components/webView/WebView';
import { URLS } from '~/config/URLS';
import { handleMutationError } from '~/graphql/handleMutationError';
import { getSearchResultsForTrellisAccount } from '~/mutations/insurance/getSearchResultsForTrellisAccount';
import { openLink } from '~/navigation/helpers/openLink';
import { isVelmorMoneyUrl } from '~/config/isVelmorMoneyUrl';
import { makeUrlTrackingParams } from '~/utilities/links/makeUrlTrackingParams';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import type { QueryParams } from '~/utilities/links/QueryParams';
import { useBusy } from '~/utilities/react/useBusy';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import type { NavigateTo } from '../TrellisParams';
import { TrellisHeaderCloseButton } from './TrellisHeaderCloseButton';

interface Props {
  navigateTo: NavigateTo;
  queryParams: QueryParams | undefined;
  setNavigationOptions: SetNavigationOptions;
  removeNavigationX: boolean;
  /**
   * Whether the pane stays on the screen even if a policy is linked. If so, it must open the next
   * screen itself.
   */
  isForced: boolean;
  onIsPartialDataChange: (value: boolean) => void;
}

export function TrellisLinkPane({
  navigateTo,
  queryParams,
  setNavigationOptions,
  removeNavigationX,
  isForced,
  onIsPartialDataChange,
}: Props) {
  const closeModal = useCloseModal();
  const [isLoaded, setIsLoaded] = useState(false);
  const [isLinking, run] = useBusy();
  // A ref, so that openLoadingScreen reads the value that link has just set, without waiting for a
  // render.
  const isPartialData = useRef(false);
  const openLoadingScreen = useWhileMounted(() =>
    navigateTo.loading({ queryParams, isPartialData: isPartialData.current }),
  );

  // Being an effect event, it uses the latest setNavigationOptions without making the effect below
  // run again when that function changes.
  const setHeader = useEffectEvent((hasClose: boolean) =>
    setNavigationOptions({
      headerRight: () => (hasClose ? <TrellisHeaderCloseButton returnHomeOnClose={false} /> : null),
    }),
  );
  useEffect(() => setHeader(!removeNavigationX), [removeNavigationX]);

  async function link(accountReference: string, isPartial: boolean) {
    // Both copies of the flag are set before the mutation, because the parent may replace this
    // pane as soon as the account counts as connected. The ref serves the forced path, the
    // callback the unforced one.
    isPartialData.current = isPartial;
    onIsPartialDataChange(isPartial);
    const urlTrackingParams = makeUrlTrackingParams(queryParams);
    await getSearchResultsForTrellisAccount({ accountReference, urlTrackingParams });
    // Not reached if the mutation fails, so the pane stays open and the user can try again.
    if (isForced) openLoadingScreen();
  }

  /**
   * Returns true only for the page that links policies, because the app acts on its messages. Opens
   * any other page outside the pane.
   */
  function staysInPane({ url }: { url: string }): boolean {
    // Ignores the fragment, so jumps within the page stay in the pane. Any other difference, even
    // in the query, makes it another page.
    if (url.split('#')[0] === URLS.TRELLIS_LINK_PANE) return true;
    // Links into the app wait until the modal has closed, whereas external ones open at once and
    // leave it open.
    if (isVelmorMoneyUrl(url)) void closeModal().then(() => openLink(url));
    else void openExternalLink(url);
    return false;
  }

  function hear(message: string) {
    // For example, "trellis-linked:policy-7:true" gives the reference "policy-7" and a partial
    // flag of true. Without a third part, the flag is false; without a reference, the message is
    // ignored.
    const [name, reference, partial] = message.split(':');
    if (name === 'trellis-loaded') setIsLoaded(true);
    if (name === 'trellis-close') void closeModal();
    if (name === 'trellis-linked' && reference) {
      run(() => link(reference, partial === 'true')).catch(handleMutationError);
    }
  }

  return (
    <Box flex={1}>
      <WebView
        sandboxed
        title="Link your car insurance"
        source={{ uri: URLS.TRELLIS_LINK_PANE }}
        onMessage={hear}
        onShouldStartLoadWithRequest={staysInPane}
        // Hides the loader even if the page fails to load. Otherwise, the loader would cover the
        // error.
        onLoadEnd={() => setIsLoaded(true)}
      />
      <ScreenLoader loading={!isLoaded || isLinking} />
    </Box>
  );
}
