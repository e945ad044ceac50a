/*
 * Shows a tooltip under the star that explains the watchlist and offers a link to the onboarding.
 * It appears only while the screen is focused and idle and the stored dismissal is not set. The
 * link, the close button and the tooltip's own close request all go through `close`, which stores
 * the dismissal.
 */
import { useIsFocused } from '@react-navigation/native';
import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { Box, Icon, Link, Pressable, Text, Tooltip } from '~/component-library';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useIsIdle } from '~/utilities/react/useIsIdle';
import type { WatchTarget } from './getWatchListItemHeadPreviewVariables';
import { startWatchListOnboarding } from './startWatchListOnboarding';

interface Props extends WatchTarget {
  label: string;
  /**
   * The star button, which the tooltip points at.
   */
  anchorRef: RefObject<HostInstance | null>;
  onStarPress: () => void;
}

/**
 * The key does not include the category, tag or merchant, so closing the tooltip on one screen
 * closes it for all of them.
 */
const close = () => dismiss('watchListEducationTooltip');

/** Explains the star until the user closes the explanation. */
export function WatchListEducationTooltip({ label, anchorRef, onStarPress, ...target }: Props) {
  const isDismissed = useDismissedValue('watchListEducationTooltip');
  const isFocused = useIsFocused();
  // Waits until the header is complete. Only then can the position of the star be measured.
  const isSettled = useIsIdle();
  if (isDismissed || !isFocused || !isSettled) return null;
  const content = (
    <Box p={2.5} gap={1.5} maxWidth={300} alignItems="flex-start">
      <Text.ParagraphRegular
        mr={3}
        color="qz-color-text-alwaysLight"
      >{`Track your ${label} spending by adding this to your watchlist.`}</Text.ParagraphRegular>
      <Link
        variant="primaryOnDark"
        label="Learn More"
        onPress={() => {
          // Stores the dismissal before leaving, so that the tooltip is not there again when the
          // user comes back from the onboarding.
          close();
          startWatchListOnboarding(target);
        }}
      />
      <Pressable
        position="absolute"
        top={12}
        right={12}
        hitSlop={10}
        accessibilityLabel="close tooltip"
        onPress={close}
      >
        <Icon name="close" color="qz-color-icon-alwaysLight" />
      </Pressable>
    </Box>
  );
  // `visible` can be constant, because the early return above removes the whole tooltip when it
  // should be hidden. A press on the star goes to the same handler as the header button.
  return (
    <Tooltip
      visible
      placement="bottom"
      color="qz-color-fill-alwaysDark"
      anchorRef={anchorRef}
      content={content}
      onRequestClose={close}
      onAnchorPress={onStarPress}
    />
  );
}
