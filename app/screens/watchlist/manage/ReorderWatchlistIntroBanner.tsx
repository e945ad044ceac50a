/*
 * Shows a hint on how to reorder until the user dismisses it.
 */
import { BannerInline } from '~/component-library';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';

export function ReorderWatchlistIntroBanner() {
  // The key must match the one passed to dismiss below, or closing the banner would not hide it.
  if (useDismissedValue('reorderWatchlistIntroBanner')) return null;
  return (
    <BannerInline
      mh={2}
      mb={2}
      variant="informational"
      icon="info"
      body="Touch and hold to reorder your trackers, or use the Options menu in the top right."
      isDismissible
      dismissOnPress={() => dismiss('reorderWatchlistIntroBanner')}
    />
  );
}
