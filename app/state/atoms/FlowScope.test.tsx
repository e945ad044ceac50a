/*
 * Checks which atom values open flows share. Each `Step` shows and changes one flow atom and one
 * session atom, so the rendered texts reveal which store each value came from.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore, useAtom } from 'jotai';
import { Text } from 'react-native';
import { atomForFlow } from './atomForFlow';
import { atomForSession } from './atomForSession';
import { FlowScope } from './FlowScope';

const rule = atomForFlow('new');
const income = atomForSession('none');

function Step({ name }: { name: string }) {
  const [ownRule, setRule] = useAtom(rule);
  const [lastingIncome, setIncome] = useAtom(income);
  const press = () => {
    setRule(`rule of ${name}`);
    setIncome(`income of ${name}`);
  };
  return <Text onPress={press}>{`${name}: ${ownRule}, ${lastingIncome}`}</Text>;
}

/**
 * The sheet belongs to the page `first`, so it should use that page's atoms. The other ids get a
 * store of their own.
 */
const Opened = ({ ids }: { ids: string[] }) =>
  ids.map((id) => (
    <FlowScope key={id} id={id} partOf={id === 'sheet' ? 'first' : undefined}>
      <Step name={id} />
    </FlowScope>
  ));

const seen = () => screen.getAllByText(/:/).map(({ children }) => children.map(String).join(''));

test('if the rule editor is open twice, changes to the rule in one do not appear in the other', async () => {
  const { rerender } = await render(<Opened ids={['first']} />);
  await fireEvent.press(screen.getByText(/^first/));
  // `first` must already be open here, because a scope looks up the store of its `partOf` page
  // only when it first renders.
  await rerender(<Opened ids={['first', 'second', 'sheet']} />);
  expect(seen()).toEqual([
    'first: rule of first, income of first',
    'second: new, income of first',
    'sheet: rule of first, income of first',
  ]);

  // Changes the rule in `second` only. The income changes for all flows, so `first` shows the new
  // income but keeps its own rule.
  await fireEvent.press(screen.getByText(/^second/));
  await rerender(<Opened ids={['first']} />);
  expect(seen()).toEqual(['first: rule of first, income of second']);
  // `second` was closed in between, so its rule starts over at `new`, while the income remains.
  await rerender(<Opened ids={['second']} />);
  expect(seen()).toEqual(['second: new, income of second']);
  expect(getDefaultStore().get(income)).toBe('income of second');
});
