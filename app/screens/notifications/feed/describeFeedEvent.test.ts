import { describeFeedEvent } from './describeFeedEvent';

test('a bill is due on the day that the calendar shows', () => {
  const event = { kind: 'bill_due', name: 'Water', amount: 4250, dueDate: '2027-03-01' };
  expect(describeFeedEvent(event)).toEqual({
    title: 'Bill due: Water',
    message: '$42.50 due Mar 1.',
  });
  expect(describeFeedEvent({ ...event, isEstimate: true }).message).toBe('About $42.50 due Mar 1.');
});
