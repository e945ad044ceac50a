/*
 * Arranges the payday view: a notice if no paycheck is expected, the charges around the payday,
 * and the calculation of what is left to spend. It connects the last two, because a press on the
 * bills total must unfold a list whose state lives in `PaydayViewItems`.
 */
import { useRef } from 'react';
import { Box, Card, Pictogram } from '~/component-library';
import type { BillCardLogoViewer } from '~/components/recurring/BillCardBadgeLogo';
import { EmptySection } from '../cards/EmptySection';
import type { CalendarData } from '../useCalendarData';
import { PaydayViewItems, type PaydayViewItemsHandle } from './PaydayViewItems';
import { SafeToSpend } from './SafeToSpend';
import { usePaydayViewIntro } from './usePaydayViewIntro';

interface Props {
  data: CalendarData;
  viewer: BillCardLogoViewer;
  scrollToCharges: () => void;
}

export function PaydayView({ data, viewer, scrollToCharges }: Props) {
  // The handle exposes a single action, so the list keeps its expanded state to itself.
  const items = useRef<PaydayViewItemsHandle>(null);
  usePaydayViewIntro();
  return (
    <Box gap={3}>
      {!data.paycheck && (
        <EmptySection
          title="No upcoming paycheck"
          description="We don’t see a paycheck coming in the next 30 days, so we’ve included every charge due by then."
          backgroundColor="qz-color-fill-default"
          titleColor="qz-color-text-default"
          descriptionColor="qz-color-text-subtle"
          source={<Pictogram name="paydayView" size={80} />}
        />
      )}
      <PaydayViewItems ref={items} viewer={viewer} {...data} />
      <Card>
        <SafeToSpend
          billsBeforePayday={data.itemsBeforePaycheck}
          checkingAccounts={data.checkingAccounts}
          onBillsBeforePaydayPress={() => {
            // The unfolding is skipped if the list is not mounted, while the scroll is requested
            // either way.
            items.current?.showChargesBeforePaycheck();
            scrollToCharges();
          }}
        />
      </Card>
    </Box>
  );
}
