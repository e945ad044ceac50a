/*
 * Checks how transactions and sections turn into list rows, first on the items that `toListItems`
 * returns and then on the rendered list. Both tests share two transactions whose names equal their
 * ids, so a row can be recognized by its id.
 */
import { screen } from '@testing-library/react-native';
import { Text } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { SwipeableTransactionListView } from './SwipeableTransactionListView';
import { toListItems } from './toListItems';

const toTransaction = (id: string) => ({
  id,
  shortName: id,
  longName: id,
  amount: 1234,
  date: '2026-03-05',
  category: null,
  transactionTags: [],
});
const cafe = toTransaction('cafe');
const market = toTransaction('market');
const getId = ({ id }: { id: string }) => id;

// Without sections only `market` ends the list. With one transaction per section, `cafe` ends its
// own section too, so both keys are expected.
test('`isLast` is true only for the last row of each section, or of a list without sections', () => {
  const getLast = (sections?: { data: (typeof cafe)[] }[]) =>
    toListItems([cafe, market], sections, getId).flatMap((item) =>
      item.type === 'transaction' && item.isLast ? [item.key] : [],
    );
  expect(getLast()).toEqual(['market']);
  expect(getLast([{ data: [cafe] }, { data: [market] }])).toEqual(['cafe', 'market']);
});

test('a list that adjusts its height renders each header above its rows, and the footer at the end', async () => {
  await renderScreen(
    () => (
      <SwipeableTransactionListView
        autoAdjustHeight
        transactions={[cafe, market]}
        sections={[
          { key: 'March', data: [cafe] },
          { key: 'February', data: [market] },
        ]}
        renderSectionHeader={({ section }) => <Text.LabelRegular>{section.key}</Text.LabelRegular>}
        ListFooterComponent={<Text.LabelRegular>The end</Text.LabelRegular>}
      />
    ),
    { route: Route.HomeStack_ServiceTransactionsList },
  );
  // The matches come back in the order of the rendered tree, so comparing their texts checks the
  // position of each header and of the footer, not just their presence.
  expect(
    screen
      .getAllByText(/^(March|cafe|February|market|The end)$/)
      .map(({ children }) => children[0]),
  ).toEqual(['March', 'cafe', 'February', 'market', 'The end']);
});
