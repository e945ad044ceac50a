/*
 * Checks which text, button and link a charge's footer shows for various cancellation states, and
 * that an active negotiation wins over a cancellation.
 */
import { renderHook } from '@testing-library/react-native';
import { DateTime, Settings } from 'luxon';
import { getCancellationFooterProps } from './getCancellationFooterProps';
import { useFooterContent } from './useFooterContent';

/**
 * Months count from 0 here, so this is noon on 10 March 2027. The clock must be fixed before the
 * table below is built, because `ago` runs while the table is evaluated.
 */
const NOW = new Date(2027, 2, 10, 12).getTime();
Settings.now = () => NOW;

const ago = (duration: object) => DateTime.now().minus(duration).toISO();

// Each row pairs a ticket with the expected text, button label and link label, or `null` for no
// footer. One month before the fixed date is 10 February: 27 days ago is 11 February and still
// shows the message, while a month and a day ago is 9 February and shows none.
test.each<[object, (string | undefined)[] | null]>([
  [{ status: 'requested', canAbort: true }, ['We’re canceling', 'Stop Cancellation', undefined]],
  [{ status: 'bot_failed' }, ['We’re canceling', undefined, undefined]],
  [
    { status: 'new', canAbort: true, cancelMethod: 'device_assisted' },
    ['We’re processing', undefined, undefined],
  ],
  [{ status: 'needs_more_info' }, ['We need more info', 'Fix this', 'Stop Cancellation']],
  [{ status: 'cancelled', refundAmount: 2500 }, ['$25 coming your way', undefined, undefined]],
  [
    { status: 'cancelled', refundAmount: 0, completedAt: ago({ days: 27 }) },
    ['Good news', undefined, undefined],
  ],
  [{ status: 'cancelled', completedAt: ago({ months: 1, days: 1 }) }, null],
  [{ status: 'awaiting_confirmation' }, ['This subscription should', 'Let us know', undefined]],
  [{ status: 'archived' }, null],
])(
  'for the cancellation %j, the footer of the subscription shows %j',
  (cancellationTicket, expected) => {
    const footer = getCancellationFooterProps({
      subscription: { id: '1', cancellationTicket } as never,
    });
    // The text only has to contain the expected words, but both labels must match exactly, with
    // `undefined` for a missing button or link.
    expect(footer && [footer.text, footer.buttonProps?.label, footer.linkProps?.label]).toEqual(
      expected && [expect.stringContaining(expected[0]!), ...expected.slice(1)],
    );
  },
);

test('the footer of a subscription mentions an active negotiation rather than a cancellation', async () => {
  const { result, rerender } = await renderHook(
    (isActive: boolean) =>
      useFooterContent({
        id: '1',
        negotiation: { isActive },
        cancellationTicket: { status: 'requested' },
      } as never),
    { initialProps: true },
  );
  expect(result.current?.text).toMatch(/^Your bill negotiation is in progress/);
  await rerender(false);
  expect(result.current?.text).toMatch(/We’re canceling/);
});
