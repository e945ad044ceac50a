/*
 * Renders whole portfolios and reads their texts back, to check the order of the rows, the
 * rounding of the shares and a total of 0.
 */
import { screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { Portfolio } from './Portfolio';

/**
 * The type `etf` makes a row use the ticker symbol as its label, which lets the tests recognise
 * holdings by symbol.
 */
const holding = (tickerSymbol: string, valueCents: number | null) => ({
  id: tickerSymbol,
  tickerSymbol,
  name: 'A fund',
  quantity: 2,
  type: 'etf',
  valueCents,
});

/**
 * `as never` turns off type checking for the account, so a field that the component starts to read
 * has to be added here by hand.
 */
const show = (holdings: object[]) =>
  renderScreen(() => <Portfolio account={{ id: 'account', holdings } as never} />, {
    route: Route.AccountScreen_Main,
  });

test('a portfolio lists the most valuable holdings first, and those without a known value last', async () => {
  // The values add up to 100,000 cents. The shares are therefore 60%, 39.6% rounded to 40%, and
  // 0.4%, which rounds to 0 and reads "<1%".
  const values = { UNKNOWN: null, TINY: 400, MOST: 60_000, REST: 39_600 };
  await show(Object.entries(values).map(([symbol, cents]) => holding(symbol, cents)));
  const read = (text: RegExp) =>
    screen
      .getAllByText(text, { includeHiddenElements: true })
      .map(({ props }) => props['children'] as string);
  expect(read(/^[A-Z]+$/)).toEqual(['MOST', 'REST', 'TINY', 'UNKNOWN']);
  expect(read(/of Portfolio$/).slice(0, 3)).toEqual(
    ['60%', '40%', '<1%'].map((share) => `${share} of Portfolio`),
  );
});

// With a total of 0 a share would be 0 / 0, so this fails if a row shows NaN.
test('a portfolio still lists its holdings when they have lost all their value', async () => {
  await show([holding('GONE', 0)]);
  for (const text of ['GONE', '$0', '2 shares', '<1% of Portfolio'])
    expect(screen.getByText(text, { includeHiddenElements: true })).toBeTruthy();
});
