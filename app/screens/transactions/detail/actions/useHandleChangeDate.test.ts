/*
 * Checks that `useHandleChangeDate` remembers a picked date by itself: the hook is not rendered
 * again with a new date, so the second opening would otherwise show 2027-03-01.
 */
import { renderHook } from '@testing-library/react-native';
import { changeDate } from '~/mutations/transactions/changeDate';
import { openModal } from '~/navigation/helpers/openModal';
import type { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import { useHandleChangeDate } from './useHandleChangeDate';

jest.mock('~/mutations/transactions/changeDate', () => ({ changeDate: jest.fn() }));
jest.mock('~/navigation/helpers/openModal');

test('after the user changes the date of a transaction, the calendar opens with the new date', async () => {
  const { result } = await renderHook(() => useHandleChangeDate({ id: 't1', date: '2027-03-01' }));
  // Opens the calendar and returns the params it got, which are the second argument of the latest
  // `openModal` call.
  const openCalendar = () => {
    result.current();
    return (
      jest.mocked(openModal).mock.lastCall as unknown[]
    )[1] as ParamsOf<Route.AppModal_Calendar>;
  };
  openCalendar().onChange('2027-02-14');
  expect(changeDate).toHaveBeenCalledWith({ transactionNodeId: 't1', date: '2027-02-14' });
  expect(openCalendar().date).toBe('2027-02-14');
});
