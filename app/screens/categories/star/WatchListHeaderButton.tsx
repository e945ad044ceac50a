/*
 * Renders the star in a screen's header and carries out what a press on it does. `press` takes one
 * of three paths: a confirmation if the item is on the watchlist, a direct add if the list holds
 * only other items, or the onboarding if the list is empty. The viewer's data decides whether the
 * star is on, and `guess` overrides it until that data changes. While the star is off, the tooltip
 * shares its ref and its press handler.
 */
import { DateTime } from 'luxon';
import { useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { Box, ScreenHeaderButton_Deprecated, Toast } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { addWatchListItem } from '~/mutations/watchlist/addWatchListItem';
import { deleteWatchListItem } from '~/mutations/watchlist/deleteWatchListItem';
import { openClosableModal } from '~/navigation/helpers/openClosableModal';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { getWatchedId } from '~/components/watchlist/getWatchedId';
import { isWatchListFull } from '~/components/watchlist/isWatchListFull';
import type { WatchTarget } from './getWatchListItemHeadPreviewVariables';
import { GreenStarIcon } from './GreenStarIcon';
import { startWatchListOnboarding } from './startWatchListOnboarding';
import { useWatchListHeaderPreviewWatchList } from './useWatchListHeaderPreviewWatchList';
import { WatchListEducationTooltip } from './WatchListEducationTooltip';
import { WatchListHeaderButton_ViewerFragmentDoc } from './WatchListHeaderButton.generated';

interface Props extends WatchTarget {
  viewerFragment: FragmentType<typeof WatchListHeaderButton_ViewerFragmentDoc>;
  label: string;
}

const LIMIT_MESSAGE =
  'You have reached the maximum number of watchlist items. Please remove some items before adding this item.';

/**
 * Names the kind of screen for the mutations. A target without a merchant or tag id counts as a
 * category.
 */
function getScreenSource({ serviceId, transactionTagId }: WatchTarget): string {
  if (serviceId) return 'Merchants L2';
  return transactionTagId ? 'Tags L2' : 'Category L2';
}

/** A star that adds the screen's category, tag or merchant to the watchlist, or removes it. */
export function WatchListHeaderButton({ viewerFragment, label, ...target }: Props) {
  const viewer = getFragment(WatchListHeaderButton_ViewerFragmentDoc, viewerFragment);
  const watchListItem = useWatchListHeaderPreviewWatchList(viewer);
  // The id of the watchlist entry, which differs from the id of the watched category, tag or
  // merchant. Removing needs this one. It is undefined while the target is not on the list.
  const itemId = viewer.watchListItems.find((item) => getWatchedId(item) === watchListItem.id)?.id;
  const anchorRef = useRef<HostInstance>(null);
  const [, run] = useBusy();

  // The star's new state after a press. Shown until the service has updated `itemId`.
  const [guess, setGuess] = useState<{ despite: string | undefined; isOn: boolean }>();
  // Drops the guess as soon as the data differs from what it was at the press. After an add,
  // `despite` is undefined, so the arrival of an id such as `item Cafe` ends the guess. If it were
  // kept, the star would stay on after a later removal elsewhere. Setting state during render is
  // fine here, because the condition is false on the next pass.
  if (guess && guess.despite !== itemId) setGuess(undefined);
  const isOnWatchlist = guess?.isOn ?? itemId !== undefined;
  // A function, so that the date is read when a mutation is sent and not when the star is
  // rendered.
  const getDetails = () => ({
    month: DateTime.now().toISODate(),
    screenSource: getScreenSource(target),
    itemName: label,
  });

  const add = async (): Promise<void> => {
    setGuess({ despite: itemId, isOn: true });
    // Not awaited, so that the request starts at once. The promise is kept, because a failure has
    // to close this modal again.
    const opening = openClosableModal(Route.AppModal_WatchListAddedSuccess, { watchListItem });
    try {
      await addWatchListItem({ ...target, ...getDetails() });
    } catch (error) {
      logger.error('Failed to add to Watchlist', { error });
      // Turns the star back to what the data says. The success modal may still be opening, so its
      // `close` function is awaited first, and the toast follows once the modal has closed.
      setGuess(undefined);
      const close = await opening;
      await close();
      Toast.show({
        variant: 'warning',
        description: isWatchListFull(error) ? LIMIT_MESSAGE : 'Failed to add to Watchlist',
      });
    }
  };
  const askToRemove = (watchListItemId: string) =>
    openModal(Route.AppModal_WatchListRemoveConfirmation, {
      watchListItem,
      onConfirm: async () => {
        // The guess is set only after the deletion succeeds. If it throws, the star stays on and
        // the error goes to the caller of `onConfirm`.
        await deleteWatchListItem({ watchListItemId, ...getDetails() });
        setGuess({ despite: watchListItemId, isOn: false });
      },
    });
  const press = (): void => {
    if (itemId) void askToRemove(itemId);
    else if (viewer.watchListItems.length > 0) void run(add);
    else startWatchListOnboarding(target);
  };

  return (
    <Box mr={0.5}>
      <ScreenHeaderButton_Deprecated
        ref={anchorRef}
        icon="largeStar"
        accessibilityLabel={isOnWatchlist ? 'remove from watchlist' : 'add to watchlist'}
        onPress={press}
      >
        {isOnWatchlist && <GreenStarIcon />}
      </ScreenHeaderButton_Deprecated>
      {!isOnWatchlist && (
        <WatchListEducationTooltip
          label={label}
          anchorRef={anchorRef}
          onStarPress={press}
          {...target}
        />
      )}
    </Box>
  );
}
