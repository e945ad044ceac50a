/*
 * Lists the charges before the paycheck, the paycheck itself and the charges after it, in that
 * order. The earlier charges may be folded behind a button, and the later ones appear a few at a
 * time. Both states are local, so they start over when the list is mounted again.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button } from '~/component-library';
import type { BillCardLogoViewer } from '~/components/recurring/BillCardBadgeLogo';
import { ChargeCards } from '../ChargeCards';
import type { CalendarData } from '../useCalendarData';

export interface PaydayViewItemsHandle {
  showChargesBeforePaycheck: () => void;
}

interface Props extends Pick<
  CalendarData,
  | 'visibleItems'
  | 'itemsBeforePaycheck'
  | 'itemsAfterPaycheck'
  | 'isPaycheckWithinSevenDays'
  | 'paycheck'
> {
  ref?: Ref<PaydayViewItemsHandle>;
  viewer: BillCardLogoViewer;
}

const FEW = 2;
const REVEALED_PER_PRESS = 4;

const More = (button: { label: string; onPress: () => void }) => (
  <Button variant="secondary" size="medium" alignSelf="center" {...button} />
);

export function PaydayViewItems({
  ref,
  itemsBeforePaycheck: before,
  itemsAfterPaycheck: after,
  paycheck,
  viewer,
  ...view
}: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [revealed, setRevealed] = useState(0);
  // The state setter keeps its identity between renders, so the handle needs no dependencies.
  useImperativeHandle(ref, () => ({ showChargesBeforePaycheck: () => setIsExpanded(true) }), []);

  // Folding happens only with more than two earlier charges, a paycheck over seven days away and
  // at least one visible item. Once unfolded, the list has no way to fold again.
  const showsBefore =
    view.isPaycheckWithinSevenDays ||
    isExpanded ||
    before.length <= FEW ||
    view.visibleItems.length === 0;

  return (
    <Box gap={1.5}>
      {showsBefore ? (
        <ChargeCards items={before} viewer={viewer} />
      ) : (
        <More
          label={`See ${before.length} More`}
          onPress={() => {
            trackEvent('Payday upcoming view show additional within 7 days');
            setIsExpanded(true);
          }}
        />
      )}
      {paycheck && <ChargeCards items={[paycheck]} viewer={viewer} />}
      <ChargeCards items={after.slice(0, revealed)} viewer={viewer} />
      {after.length > revealed && (
        <More
          label="see more"
          onPress={() => {
            // The event name contains the number 4, so it has to change together with
            // `REVEALED_PER_PRESS`.
            trackEvent('Payday upcoming view show 4 additional after payday');
            // With 10 later charges, `revealed` goes 0, 4, 8, 12. The slice stops at the end of
            // the list, and the button disappears once `revealed` reaches its length.
            setRevealed(revealed + REVEALED_PER_PRESS);
          }}
        />
      )}
    </Box>
  );
}
