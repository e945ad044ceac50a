/*
 * Checks that the calendar's footer leaves room for the system's bottom inset.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { CalendarFooter } from './CalendarFooter';

test('the month’s totals stay above the phone’s navigation bar', async () => {
  await render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 48, left: 0 }}>
      <CalendarFooter month={0} subscriptionCalendarItems={[]} />
    </SafeAreaInsetsContext>,
  );
  // The style may be nested arrays, so it is flattened first. Exactly 48 would fail, because the
  // footer needs some padding beyond the inset.
  const { paddingBottom } = StyleSheet.flatten(screen.root!.props.style);
  expect(paddingBottom).toBeGreaterThan(48);
});
