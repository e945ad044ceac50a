import { render, screen } from '@testing-library/react-native';
import { Settings } from 'luxon';
import { DailySpendChart } from './DailySpendChart';

test('the days are named in English on a phone in another language', async () => {
  Settings.defaultLocale = 'es';
  await render(<DailySpendChart title="" data={[{ date: '2025-03-03', amount: 1234 }]} />);
  expect(screen.getAllByRole('image')[0]).toHaveAccessibleName('Monday, $12.34');
});
