/*
 * Checks the inspector by the text it draws, line by line. Indents and icons are part of that
 * text, so the spaces in the expected strings count.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { ValueInspector } from './ValueInspector';

type Drawn = string | { children: Drawn[] };

const textOf = (node: Drawn): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');
/**
 * One string for each direct child of the box. Fragments and context providers add no element of
 * their own, so nested lines are direct children too.
 */
const lines = () => screen.getByTestId('value_inspector').children.map(textOf);
const press = (text: string) => fireEvent.press(screen.getByText(text));
const show = (props: ComponentProps<typeof ValueInspector>) =>
  renderScreen(() => <ValueInspector {...props} />, { route: Route.AppModal_Debug });

test('the debug inspector shows an object’s fields, and opens a nested value when it is pressed', async () => {
  // By default just the top object is open, so `tags` and `map` need a press.
  await show({ value: { count: 3, tags: ['a'], meta: {}, map: new Map([['a', 1]]) } });
  await press('tags');
  await press('map');
  expect(lines()).toEqual([
    '  count: 3',
    '⊟ tags: Array(1) [',
    '    "a"',
    '  ]',
    '  meta: {}',
    '⊟ map: Map(1) {',
    '    "a" => 1',
    '  }',
  ]);
});

test('the debug inspector shows ten more items of a long list with each press', async () => {
  await show({ value: Array.from({ length: 21 }, (_, index) => index) });
  await press('(and 11 more items…)');
  expect(lines().slice(-3)).toEqual(['  19', '⊞ (and 1 more item…)', ']']);
  await press('Array(21) [');
  await press('Array(21) […]');
  // Closing the list dropped the extra page. The 13 lines are the opening line, ten items, the
  // button and the closing bracket.
  expect(lines()).toHaveLength(13);
});

// Without flattening, the depth defaults to 0, so the object starts closed. With depth 2, the
// flattened top level uses one step and `a` the other, so `b` stays closed.
test.each([
  [{ flattenTopObject: false }, ['⊞ {…}']],
  [{ autoExpandDepth: 2 }, ['⊟ a: {', '  ⊞ b: {…}', '  }']],
])('with the settings %j, the debug inspector first shows %j', async (settings, expected) => {
  await show({ value: { a: { b: { c: 1 } } }, ...settings });
  expect(lines()).toEqual(expected);
});
