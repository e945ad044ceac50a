/*
 * Offers the survey pop-up after 30 seconds if the server asks for it and the last one was long
 * enough ago or never happened.
 */
import { DateTime } from 'luxon';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { setLastSeenNpsPopup } from '~/state/slices/abtests/setLastSeenNpsPopup';
import { useRedux } from '~/state/store/useRedux';
import type { Popup } from './usePopups';

const DAYS_BETWEEN_SURVEYS = 365;

/**
 * Counts from local midnight of the given day, so the time of day adds a fraction: 365.375 days at
 * 09:00 round to 365.
 */
const daysSince = (day: string) =>
  Math.round(DateTime.local().diff(DateTime.fromISO(day), 'days').days);

export function useNpsPopup(shouldShowNpsPrompt: boolean): Popup {
  const lastSeen = useRedux((state) => state.abtests.lastSeenNpsPopup);
  return {
    delayMilliseconds: 30_000,
    shouldShow: shouldShowNpsPrompt && (!lastSeen || daysSince(lastSeen) >= DAYS_BETWEEN_SURVEYS),
    open: () => openModal(Route.AppModal_NpsFeedback),
    // Called by `usePopups` as the pop-up opens, which starts the next waiting period.
    onShow: () => void setLastSeenNpsPopup(DateTime.local().toISODate()),
  };
}
