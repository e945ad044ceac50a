/*
 * Shows when the accounts were last synced, or the progress of a running sync, and lets the user
 * start one. A press turns the icon at once and calls `onSync`; the parent then reports the sync
 * through `refreshing`, which keeps the icon turning. The time shown is that of the most recently
 * fetched account, and its age can decide whether the link appears.
 */
import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  BoxAnimated,
  Icon,
  Pressable,
  Row,
  Text,
  useReducedMotion,
} from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { formatTimeAgo } from '~/utilities/dates/formatTimeAgo';
import { useCurrentLocalDateTime } from '../../useCurrentLocalDateTime';
import { SyncRow_AccountFragmentDoc } from './AccountsCard.generated';

interface Props {
  accountsFragment: readonly FragmentType<typeof SyncRow_AccountFragmentDoc>[];
  onSync: () => void;
  refreshing: boolean;
  /** The progress of a running sync, shown instead of the time of the last sync. */
  progressLabel?: string | undefined;
  /** Whether "Sync now" appears only if the data is old. */
  updatedSyncButtonExperience: boolean;
}

const TURN_MS = 1000;
const OLD_AFTER = { hours: 4 };

/**
 * Rotates the sync icon while a sync runs. The returned function `start` makes at least one full
 * turn, so that the user sees a reaction to each press.
 */
function useTurning(refreshing: boolean) {
  const degrees = useSharedValue(0);
  // An object stands for a turn in progress and null for none. Each new object has its own
  // identity, which makes the effect below run again for the next turn.
  const [turn, setTurn] = useState<object | null>(null);
  const isReduced = useReducedMotion();
  // Setting state while rendering is allowed here because the condition is false on the next pass.
  // When a turn ends and the sync is still running, this line starts another, so the icon stops
  // only after a full turn.
  if (refreshing && !turn) setTurn({});

  useEffect(() => {
    if (!turn || isReduced) return undefined;
    // Jumping to 360 is invisible, because it looks the same as the 0 at which the previous turn
    // ended.
    degrees.set(360);
    degrees.set(withTiming(0, { duration: TURN_MS, easing: Easing.linear }));
    const timer = setTimeout(() => setTurn(null), TURN_MS);
    return () => clearTimeout(timer);
  }, [degrees, isReduced, turn]);

  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));
  // Keeps a turn that is already in progress, so a second press does not make the icon jump back.
  return { style, start: () => setTurn((running) => running ?? {}) };
}

export function SyncRow({
  accountsFragment,
  onSync,
  refreshing,
  progressLabel,
  updatedSyncButtonExperience,
}: Props) {
  const now = useCurrentLocalDateTime();
  const turning = useTurning(refreshing);
  // Accounts that were never fetched drop out, because `flatMap` flattens the empty array. ISO
  // timestamps in the same format and offset sort by time as plain strings, so the last one is the
  // newest. With no timestamps, the result is `undefined`.
  const newest = getFragment(SyncRow_AccountFragmentDoc, accountsFragment)
    .flatMap(({ masterAccount }) => masterAccount.last_fetch ?? [])
    .sort()
    .at(-1);
  // Data fetched at 08:00 is old after 12:00, but not at 12:00 exactly. Without a timestamp, the
  // data does not count as old, so the updated experience then shows no link.
  const isOld = newest !== undefined && DateTime.fromISO(newest).plus(OLD_AFTER) < now;
  const hasLink = !updatedSyncButtonExperience || isOld;
  const caption = progressLabel ?? (newest && formatTimeAgo(newest));

  const sync = () => {
    // Read once, so that the date and the time belong together even around midnight.
    const tapped = DateTime.local();
    turning.start();
    trackEvent('Dashboard_AccountsCard Sync Tapped', {
      date: tapped.toISODate(),
      time: tapped.toISOTime(),
    });
    onSync();
  };

  return (
    <Row wrap alignItems="center" pl={3} pr={2} pv={1.5} testID="sync_row">
      <Box width={44}>
        <BoxAnimated width={20} height={20} style={turning.style}>
          <Icon name="sync" size={20} color="qz-color-icon-subtle" />
        </BoxAnimated>
      </Box>
      {caption ? (
        <Text.CaptionRegular color="qz-color-text-subtle">
          {hasLink ? `${caption} | ` : caption}
        </Text.CaptionRegular>
      ) : null}
      {hasLink && (
        <Pressable
          accessibilityRole="button"
          accessibilityHint="Sync all accounts"
          hitSlop={12}
          onPress={sync}
        >
          <Text.CaptionRegular weight="medium" color="qz-color-text-default">
            Sync now
          </Text.CaptionRegular>
        </Pressable>
      )}
    </Row>
  );
}
