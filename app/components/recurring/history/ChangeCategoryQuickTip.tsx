/*
 * Shows a tip about changing categories until the user dismisses it.
 */
import { BannerInline, type SpacingProps } from '~/component-library';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';

export function ChangeCategoryQuickTip(margins: Pick<SpacingProps, 'mt' | 'mh' | 'mb'>) {
  // Must use the same key as the `dismiss` call below, or closing the banner would not hide it.
  // The key is shared, so one dismissal applies wherever the tip appears.
  if (useDismissedValue('transactionCategoryIconTooltip')) return null;
  return (
    <BannerInline
      variant="informational"
      icon="info"
      title="Quick Tip"
      body="Tap the icon on any row in order to change its category"
      isDismissible
      dismissOnPress={() => dismiss('transactionCategoryIconTooltip')}
      mh={0}
      {...margins}
    />
  );
}
