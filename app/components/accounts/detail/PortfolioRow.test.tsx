/*
 * Checks the share text of a single row against a fixed total of 100,000 cents.
 */
import { screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { PortfolioRow } from './PortfolioRow';

// The entries fill `%i` and `%s` in the title. The last one is 0.4% of the total, which rounds to
// 0 and must not read "0%".
test.each([
  [60_000, '60%'],
  [40_000, '40%'],
  [400, '<1%'],
])('%i cents of $1,000 read %s', async (valueCents, share) => {
  const holding = {
    id: 'h',
    tickerSymbol: 'FUND',
    name: 'A fund',
    quantity: 2,
    type: 'etf',
    valueCents,
  };
  await renderScreen(() => <PortfolioRow holding={holding} total={100_000} hasBorder={false} />, {
    route: Route.AccountScreen_Main,
  });
  expect(screen.getByText(`${share} of Portfolio`, { includeHiddenElements: true })).toBeTruthy();
});
