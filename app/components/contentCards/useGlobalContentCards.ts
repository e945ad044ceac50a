/*
 * Connects a placement to the stored cards and the messaging service. The cards run from the store
 * through `selectContentCards`, which splits them into cards to show and control cards. The caller
 * reports impressions of the shown cards through `onImpression`, while control cards are reported
 * here, as they are never returned to the caller.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { announceForAccessibility } from '~/component-library';
import { openLink } from '~/navigation/helpers/openLink';
import { messaging } from '~/platform/messaging/messaging';
import type { ContentCard } from '~/platform/messaging/types';
import {
  dismissContentCard,
  setContentCards,
} from '~/state/slices/contentCards/contentCardsReducer';
import { getStore } from '~/state/store/getStore';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { useStableValue } from '~/utilities/react/useStableValue';
import { logContentCardImpression } from './logContentCardImpression';
import type { ContentCardPlacement } from './placements';
import { selectContentCards } from './selectContentCards';
import { trackContentCard } from './trackContentCard';
import { useTestContentCards } from './useTestContentCards';

function onPress({ id, extras, url }: ContentCard): void {
  messaging.logContentCardClicked(id);
  if (extras.inAppMessageId) trackContentCard('Content Card Clicked', extras.inAppMessageId);
  if (url) openLink(url);
}

const onImpression = ({ id }: ContentCard): void => logContentCardImpression(id);

interface Options {
  placement: ContentCardPlacement | readonly ContentCardPlacement[];
}

/**
 * Returns the cards to show in a placement, and the handlers for when the user presses, dismisses
 * or sees a card.
 */
export function useGlobalContentCards({ placement }: Options) {
  const testCards = useTestContentCards();
  const storedCards = useRedux((state) => state.contentCards.contentCards);
  // An empty list of test cards counts as none, so the stored cards are used.
  const source = testCards?.length ? testCards : storedCards;
  // `flat` returns a new array on every render. Without a stable value, the selection would be
  // recomputed and the effect below would run each time.
  const placements = useStableValue([placement].flat());
  const { contentCards, controlCards } = useMemo(
    () => selectContentCards(source, placements),
    [source, placements],
  );

  // The effect can run again with the same cards, but `logContentCardImpression` skips ids that it
  // has already reported.
  useEffect(() => controlCards.forEach(onImpression), [controlCards]);

  const onDismiss = useCallback(
    ({ id }: ContentCard) => {
      // Filters the whole source, not just the selection, so cards for other placements and with
      // lower priorities remain. If the only card with priority 10 is dismissed, one with priority
      // 9 appears next.
      getStore().dispatch(setContentCards(source.filter((card) => card.id !== id)));
      // The recorded id makes `InitializeContentCards` drop the card when the service delivers it
      // again.
      getStore().dispatch(dismissContentCard(id));
      // The store is already updated at this point, so the card disappears even if the service
      // throws.
      try {
        messaging.logContentCardDismissed(id);
        announceForAccessibility({ announcement: 'Card removed.' });
      } catch (error) {
        logger.error('failed to dismiss content card', { error });
      }
    },
    [source],
  );

  return { contentCards, onPress, onDismiss, onImpression };
}
